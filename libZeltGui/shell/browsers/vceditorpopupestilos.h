/*
 * Popup that edits named bit flags; when it is accepted, estiloChanged() carries the whole value,
 * not just the bits that changed.
 */
#pragma once
#include "vceditorpopup.h"
class VCListBoxCheckEstilos;

class VCEditorPopupEstilos : public VCEditorPopup
{
    Q_OBJECT
public:
    VCEditorPopupEstilos(QWidget *pParent, unsigned int nEstilos, QStringList const &nombres, unsigned int nVisibles);

    void onAceptar() override;

signals:
    void estiloChanged(quint32 nEstilos);

private:
    VCListBoxCheckEstilos *m_pLista;
    quint32 m_nSinNombre;                     // bits without a name: stay unchanged
};
