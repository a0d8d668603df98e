/*
 * Edits bit flags by name and, on acceptance, sends them joined with the bits that have no name.
 */
#include "vceditorpopupestilos.h"
#include "shell/itemviews/vclistboxcheckestilos.h"

// With 3 names and nEstilos 0x1D, the two shifts clear the low 3 bits and m_nSinNombre is 0x18.
// From 32 names on it is 0, since a shift by 32 is undefined.
VCEditorPopupEstilos::VCEditorPopupEstilos(QWidget *pParent, unsigned int nEstilos, QStringList const &nombres,
                                           unsigned int nVisibles)
    : VCEditorPopup(pParent), m_pLista(new VCListBoxCheckEstilos(this)),
      m_nSinNombre(nombres.size() < 32 ? nEstilos >> nombres.size() << nombres.size() : 0)
{
    m_pLista->setEstilos(nEstilos, nombres, nVisibles);
    setEditor(m_pLista);
}

void VCEditorPopupEstilos::onAceptar()
{
    emit estiloChanged(m_pLista->getEstilos() | m_nSinNombre);
}
