#pragma once
#include <QWebEnginePage>
#include <QWidget>

class QLabel;

// A bar at the top of a web view. It asks whether the page may use a feature, for example
// the camera. Any answer deletes the bar.
class VCWebFeaturePermissionBar : public QWidget
{
    Q_OBJECT
public:
    explicit VCWebFeaturePermissionBar(QWidget *pParent);

    void requestPermission(QUrl const &securityOrigin, QWebEnginePage::Feature eFeature);

signals:
    void featurePermissionProvided(QUrl const &securityOrigin, QWebEnginePage::Feature eFeature,
                                   QWebEnginePage::PermissionPolicy ePolicy);

protected:
    bool eventFilter(QObject *pVista, QEvent *pEvento) override;

private:
    void AddBoton(QString const &szTexto, QWebEnginePage::PermissionPolicy ePolicy);
    QString GetDescripcion() const;

    QWebEnginePage::Feature m_eFeature = QWebEnginePage::Notifications;
    QLabel *m_pMensaje;
    QUrl m_origen;
};
