#pragma once
#include <QDialog>

class QHBoxLayout;
class QPushButton;
class QVBoxLayout;
class VCHeaderBox;

// Base of the dialogs: keeps the size under a name, and has a main layout without margins, so that a banner can run
// from edge to edge, and a row with "Aceptar" and "Cancelar".
class VCDialog : public QDialog
{
    Q_OBJECT
public:
    // With a null szSettings the size is never stored.
    VCDialog(QString const &szTitulo, QWidget *pParent, QString const &szSettings = QString(),
             Qt::WindowFlags flags = Qt::WindowFlags());
    ~VCDialog() override;

    void SaveSettings();
    void LoadSettings();                         // derived dialogs call it at the end of their constructor

    void AseguraMainLayout();
    void SetHeaderBox(VCHeaderBox *pHeaderBox);
    void AddBotonesAceptarCancelar();
    void setEnabledBotonOK(bool bEnabled);
    void setEnabledBotonCancel(bool bEnabled);
    void resetSpacingMargins();

protected:
    void showEvent(QShowEvent *pEvento) override;    // no larger than its screen
    QHBoxLayout *CreaLayoutBotones() const;

    QString m_szSettings;
    QHBoxLayout *m_pLayoutBotones = nullptr;     // further widgets go to its start, left of the stretch
    QPushButton *m_pBotonAceptar = nullptr;
    QPushButton *m_pBotonCancelar = nullptr;
    QVBoxLayout *m_pMainLayout = nullptr;
};
