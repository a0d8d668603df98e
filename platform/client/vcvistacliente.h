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

    void PonControl(VCPVControl *pControl);               // takes it
    VCPVControl *GetPVControl() override { return m_pControl; }
    VCProcesador *GetProcesadorActivo() override;
    VCProcesador *GetProcesadorInterno() override;
    QSize sizeHint() const override;                      // for its sub-window

    // Of a record's form.
    void SetLista(VCPVControlLista *pLista);              // that it was opened from; may be null
    VCPVControlLista *GetLista() const { return m_pLista; }
    VCPVControlLista *GetListaDeAlta() const;             // null also when that shows the records of another master by now
    bool m_bAlta = false;                                 // it adds records
    unsigned int m_nDirEnLista = 0;                       // the last record that the list was told of

protected:
    void keyPressEvent(QKeyEvent *pEvento) override;      // as in a dialog: Return accepts a form, Escape leaves it

private:
    VCPVControl *m_pControl = nullptr;                    // below its central widget
    QPointer<VCPVControlLista> m_pLista;
    QList<unsigned int> m_maestros;                       // of that list when the form was opened
};
