#pragma once
#include <QDialog>

class QHBoxLayout;
class QPushButton;
class QVBoxLayout;
class VCHeaderBox;

// Base of dialogs. Stores the dialog's size under a name. Has a main layout without margins, so that a banner can reach the
// edges, and a row with "Aceptar" and "Cancelar".
class VCDialog : public QDialog
{
    Q_OBJECT
public:
    // szSettings: name under which the size is stored. Null: never stored.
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
    void showEvent(QShowEvent *pEvento) override;    // limits the size to that of the screen
    QHBoxLayout *CreaLayoutBotones() const;

    QString m_szSettings;
    QHBoxLayout *m_pLayoutBotones = nullptr;     // insert further widgets at its start
    QPushButton *m_pBotonAceptar = nullptr;
    QPushButton *m_pBotonCancelar = nullptr;
    QVBoxLayout *m_pMainLayout = nullptr;
};
