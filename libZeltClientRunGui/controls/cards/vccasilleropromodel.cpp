/*
 * Holds the layout of a card list: its direction and its number of lines, which are columns, or
 * rows if it is horizontal. Taking a list reads both from the list's map object. A number that
 * isn't fixed there is automatic, and CalculaLineas() derives it from the size of the form once a
 * caller passes the size of the view. Later changes go through Reparte(), which resets the model
 * only if the layout differs.
 */
#include "vccasilleropromodel.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/forms/formulario.h"
#include "catalogue/lists/casillero.h"
#include "controls/models/listadeobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include <QSize>

bool VCCasilleroProModel::Init(VCProcesadorListaClient *pLista)
{
    TomaLista(pLista, [this] { InitFilasColumnas(); });
    return pLista;
}

bool VCCasilleroProModel::Init(VCMapObjeto const *pCasillero, VCMainSucursalRun *pSucursal, VCTabladir *pTabladir)
{
    return Init(CreaListaDeObjeto(pCasillero, pSucursal, pTabladir));
}

VCMapObjeto const *VCCasilleroProModel::GetFormulario() const
{
    return m_pLista ? GetEstibador()->GetObjeto(EMITipoMapObjeto::Formulario, GetFormularioCasillero(m_pLista->m_pMOMain)) : nullptr;
}

Qt::ItemFlags VCCasilleroProModel::flags(QModelIndex const &index) const
{
    if (!index.isValid())
        return Qt::ItemIsEnabled;
    // m_pLista can't be null here, because without a list the model has no rows or columns and so
    // no valid index.
    const bool bEditable = GetComandoCasillero(m_pLista->m_pMOMain) == EMIComandoCasillero::EditarSobreElCasillero;
    return VCModeloDeCasillas::flags(index).setFlag(Qt::ItemIsEditable, bEditable);
}

// --- Rows and columns --------------------------------------------------------------------------------------------------

void VCCasilleroProModel::InitFilasColumnas()
{
    if (!m_pLista)
        return;
    m_pLista->m_nLeerPorDelante = 1000;                   // enough for many screens; other records are read when they are shown
    VCMapObjeto const *pObjeto = m_pLista->m_pMOMain;
    const int nLineas = TieneFormulaColumnasCasillero(pObjeto) ? m_pLista->CalcularFormula(GetFormulaColumnasCasillero(pObjeto)).GetValor().toInt32() : 0;
    m_bHorizontal = GetBarraScrollCasillero(pObjeto) == EMIBarraScrollCasillero::Horizontal;
    // No formula, or a result below 1, means automatic. One line then serves until a size is
    // passed.
    m_bAutomatico = nLineas < 1;
    m_nLineas = qMax(1, nLineas);
}

int VCCasilleroProModel::CalculaLineas(bool bHorizontal, QSize const &size) const
{
    // A fixed number, or a list without a form, keeps the current number whatever the size.
    VCMapObjeto const *pFormulario = m_bAutomatico ? GetFormulario() : nullptr;
    if (!pFormulario)
        return m_nLineas;
    const int nCasilla = bHorizontal ? GetAltoFormulario(pFormulario) : GetAnchoFormulario(pFormulario);
    // Only whole cards count: a width of 1000 and a form 300 wide give 3 columns. A width of 200
    // still gives 1, and so does a form without a size, which would otherwise divide by zero.
    return nCasilla ? qMax(1, (bHorizontal ? size.height() : size.width()) / nCasilla) : 1;
}

void VCCasilleroProModel::Reparte(bool bHorizontal, int nLineas)
{
    // A reset makes views drop their selection and current cell, so an unchanged layout must not
    // cause one.
    if (bHorizontal == m_bHorizontal && nLineas == m_nLineas)
        return;
    beginResetModel();
    m_bHorizontal = bHorizontal;
    m_nLineas = nLineas;
    endResetModel();
}

int VCCasilleroProModel::RecalcularFilasColumnas(QSize const &size)
{
    SetHorizontal(m_bHorizontal, size);
    return m_nLineas;
}

void VCCasilleroProModel::SetHorizontal(bool bHorizontal, QSize const &size) { Reparte(bHorizontal, CalculaLineas(bHorizontal, size)); }

void VCCasilleroProModel::SetNumeroColsOrRows(int nLineas)
{
    if (nLineas < 0)
        return;
    // No size is known here, so 0 shows a single line until RecalcularFilasColumnas() or
    // SetHorizontal() is called.
    m_bAutomatico = nLineas == 0;
    Reparte(m_bHorizontal, qMax(1, nLineas));
}
