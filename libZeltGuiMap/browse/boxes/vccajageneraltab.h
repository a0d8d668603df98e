/*
 * Declares a page whose labels, line edits and image edits are public pointers, so that its owner
 * works on them directly; the private functions each return one part of it as a widget or a
 * layout.
 */
#pragma once
#include <QWidget>

class QLabel;
class QLayout;
class QLineEdit;
class VImageEdit;

// First page of VCCajaDialog. The dialog fills and reads its widgets.
class VCCajaGeneralTab : public QWidget
{
    Q_OBJECT
public:
    explicit VCCajaGeneralTab(QWidget *pParent = nullptr);

    QLabel *m_pIconoSitio;
    QLabel *m_pSitio;
    QLineEdit *m_pNombre;
    QLineEdit *m_pVersion;
    QLineEdit *m_pAlias;
    QLineEdit *m_pID;
    QLineEdit *m_pGuardada;
    QLineEdit *m_pHistoria;
    VImageEdit *m_pIcono32;
    VImageEdit *m_pIcono64;
    QLineEdit *m_pPassword;
    QLineEdit *m_pConfirmacion;

private:
    QWidget *CreaGrupoSitio();
    QLayout *CreaDatos();
    QLayout *CreaIconos();
    QWidget *CreaGrupoProteccion();
};
