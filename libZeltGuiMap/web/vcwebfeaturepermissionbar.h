#pragma once
#include <QWebEnginePage>
#include <QWidget>

class QLabel;

// Slides over the top of a web view and asks whether its page may use something. An answer deletes it.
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
