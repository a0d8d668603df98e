#pragma once
#include "controls/vcviewpvc.h"
#include <QPointer>

class VCPVControlLista;

// A view of the main window with one control.
class VCVistaCliente : public VCViewPVC
{
    Q_OBJECT
public:
    using VCViewPVC::VCViewPVC;

    void PonControl(VCPVControl *pControl);               // takes ownership
    VCPVControl *GetPVControl() override { return m_pControl; }
    VCProcesador *GetProcesadorActivo() override;
    VCProcesador *GetProcesadorInterno() override;
    QSize sizeHint() const override;                      // size of its sub-window

    // Only for views with the form of a record.
    void SetLista(VCPVControlLista *pLista);              // the list from which the form was opened; may be null
    VCPVControlLista *GetLista() const { return m_pLista; }
    VCPVControlLista *GetListaDeAlta() const;             // null also if the list now shows the records of another master
    bool m_bAlta = false;                                 // true: the form adds records
    unsigned int m_nDirEnLista = 0;                       // last record that was reported to the list

protected:
    void keyPressEvent(QKeyEvent *pEvento) override;      // as in a dialog: Return accepts a form, Escape leaves it

private:
    VCPVControl *m_pControl = nullptr;                    // the central widget, or inside it
    QPointer<VCPVControlLista> m_pLista;
    QList<unsigned int> m_maestros;                       // GetDirsDeMaestros() of the list when the form was opened
};
