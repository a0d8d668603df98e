/*
 * Tracks the selected column of a grid and turns toolbar commands into undoable changes of the
 * grid's object. A command checks EsEditable(), creates an undo command, changes the columns,
 * rebuilds the preview through Reset(), tells other views through NotificaUpdate() and finally
 * makes a selection. All this depends on m_nColumna: Select() sets it, ReponeSeleccion() drops it
 * if its column is gone, MarcaColumna() shows it, and ActualizaAcciones() derives the enabled
 * actions from it.
 */
#include "vcmapcolumnaseditview.h"
#include "editviews/base/barravista.h"
#include "editviews/base/vcundocommandmo.h"
#include "shell/windows/vckeysequence.h"
#include <QScopedValueRollback>

VCMapColumnasEditView::VCMapColumnasEditView(VCMapObjeto *pRejilla, EMITipoMapObjeto eTipoColumna, QWidget *pParent, Qt::WindowFlags flags)
    : VCMapObjetoEditView(pRejilla, pParent, flags)
    , m_pToolBar(CreaBarraDeVista(this, tr("Rejillas"), "TbarRejillas"))
    , m_eTipoColumna(eTipoColumna)
{
    using R = VCGestorRecursos;
    AddAccionDeVista(m_pToolBar, GetIconoTipo(pRejilla->GetTipo()), tr("Mostrar las propiedades de la rejilla"),
                     VCKeySequence(VCKeySequence::eKeyPropiedades), [this] { OnPropiedadesRejilla(); });
    m_pToolBar->addSeparator();
    m_pActionAnadir = AddAccionDeVista(m_pToolBar, R::tr_addcolumna, tr("Añadir columna"), QKeySequence::New, [this] { OnNuevaColumna(); });
    m_pActionInsertar = AddAccionDeVista(m_pToolBar, R::tr_insertcolumna, tr("Insertar columna"), tr("Ins"),
                                         [this] { OnInsertarColumna(); });
    m_pActionBorrar = AddAccionDeVista(m_pToolBar, R::tr_delcolumna, tr("Borrar columna"), QKeySequence::Delete,
                                       [this] { OnDeleteObjetoSelect(); });
    m_pToolBar->addSeparator();
}

// ActualizaAcciones() dereferences both actions made here, so this must run before the first
// Reset() or SetSoloLectura().
void VCMapColumnasEditView::AddAccionesMover()
{
    using R = VCGestorRecursos;
    m_pActionIzquierda = AddAccionDeVista(m_pToolBar, R::tr_movcolumnaleft, tr("Mover a la izquierda"), tr("Alt+Left"),
                                          [this] { OnMoverIzquierda(); });
    m_pActionDerecha = AddAccionDeVista(m_pToolBar, R::tr_movcolumnaright, tr("Mover a la derecha"), tr("Alt+Right"),
                                        [this] { OnMoverDerecha(); });
}

int VCMapColumnasEditView::GetNumeroColumnas() const
{
    // GetColumna() relies on this count: 0 for a missing grid or sublist puts every index out of
    // range, so it needs no null tests.
    VCMapObjeto::Sublista const *pColumnas = m_pMapObjeto ? m_pMapObjeto->GetSublista(m_eTipoColumna) : nullptr;
    return pColumnas ? pColumnas->size() : 0;
}

VCMapObjeto *VCMapColumnasEditView::GetColumna(int nColumna) const
{
    return nColumna >= 0 && nColumna < GetNumeroColumnas() ? m_pMapObjeto->GetSublista(m_eTipoColumna)->at(nColumna) : nullptr;
}

bool VCMapColumnasEditView::HayColumnaEditable() const
{
    return !m_bSoloLectura && GetColumna(m_nColumna) && !GetColumna(m_nColumna)->EsObjetoAuto();
}

void VCMapColumnasEditView::SetSoloLectura(bool bSoloLectura)
{
    // The base call comes first because the actions are enabled according to m_bSoloLectura.
    VCMapObjetoEditView::SetSoloLectura(bSoloLectura);
    ActualizaAcciones();
}

void VCMapColumnasEditView::ActualizaAcciones()
{
    const bool bColumna = HayColumnaEditable();
    m_pActionAnadir->setEnabled(!m_bSoloLectura);
    m_pActionInsertar->setEnabled(bColumna);
    m_pActionBorrar->setEnabled(bColumna);
    // With three columns and the last one selected, m_nColumna is 2: left is enabled, but right is
    // not, since 2 < 2 is false.
    m_pActionIzquierda->setEnabled(bColumna && m_nColumna > 0);
    m_pActionDerecha->setEnabled(bColumna && m_nColumna < GetNumeroColumnas() - 1);
}

// --- Selection ---------------------------------------------------------------------------------------------------------

void VCMapColumnasEditView::Select(VCMapObjeto *pObjeto, bool bAnunciar)
{
    if (!pObjeto || (pObjeto != m_pMapObjeto && pObjeto->GetTipo() != m_eTipoColumna))
        return;
    // -1 stands for the grid itself. The number of columns is tested first because the sublist may
    // be null.
    m_nColumna = pObjeto == m_pMapObjeto || !GetNumeroColumnas() ? -1 : m_pMapObjeto->GetSublista(m_eTipoColumna)->indexOf(pObjeto);
    ReponeSeleccion();
    if (bAnunciar)
        emit onMapObjetoSelectChange(pObjeto);
}

void VCMapColumnasEditView::Select(int nColumna, bool bAnunciar) { Select(GetColumna(nColumna), bAnunciar); }

void VCMapColumnasEditView::ReponeSeleccion()
{
    // MarcaColumna() changes the preview's selection, and its signals must not count as a click.
    // The rollback restores the previous value, so inside a Reset() that has already set the flag
    // it stays true.
    const QScopedValueRollback<bool> callado(m_bReiniciando, true);
    if (!GetColumna(m_nColumna))
        m_nColumna = -1;
    MarcaColumna(m_nColumna);
    ActualizaAcciones();
}

// --- Columns -----------------------------------------------------------------------------------------------------------

void VCMapColumnasEditView::OnNuevaColumna(int nNumNewCol)
{
    if (!EsEditable())
        return;
    const VCUndoStacker paso(m_pUndoStack, new VCUndoCommandMO(m_pMapObjeto, m_pActionAnadir));
    // A negative number appends: with three columns, -1 gives position 3. OnInsertarColumna()
    // passes m_nColumna and so appends, too, if no column is selected.
    VCMapObjeto *pColumna = m_pMapObjeto->InsertNewObjeto(m_eTipoColumna, nNumNewCol < 0 ? GetNumeroColumnas() : nNumNewCol);
    IniciaColumna(pColumna);
    NotificaUpdate(this, eHintInsertado, pColumna);
    Reset();
    Select(pColumna, true);
}

void VCMapColumnasEditView::OnDeleteObjetoSelect()
{
    const int nColumna = m_nColumna;
    // The column may be deleted while PreguntaEliminar() runs. The pointer is then null, and the
    // last test of the condition stops here.
    const QPointer<VCMapObjeto> pColumna = GetColumna(nColumna);
    if (!pColumna || !EsEditable() || !PreguntaEliminar(pColumna, this) || !pColumna)
        return;
    const VCUndoStacker paso(m_pUndoStack, new VCUndoCommandMO(pColumna, VCUndoCommandMO::eBorrar));
    // Sent while the column still exists. The notification after the deletion can only name the
    // grid.
    NotificaUpdate(this, eHintAntesEliminar, pColumna.data());
    m_pMapObjeto->DeleteObjeto(pColumna);
    Reset();
    NotificaUpdate(this, eHintEliminado, m_pMapObjeto.Get());
    // The next column moves up: after deleting column 1 of three, the old column 2 is selected at
    // index 1. After deleting the last one, the index is out of range and the grid is selected.
    Select(GetColumna(nColumna) ? GetColumna(nColumna) : m_pMapObjeto.Get(), true);
}

void VCMapColumnasEditView::MueveColumna(int nDesde, int nHasta)
{
    VCMapObjeto const *pUna = GetColumna(nDesde), *pOtra = GetColumna(nHasta);
    if (!pUna || !pOtra || !EsEditable())
        return;
    const VCUndoStacker paso(m_pUndoStack, new VCUndoCommandMO(m_pMapObjeto, VCUndoCommandMO::eOrdenFisico));
    // Two moves make a swap: from A B C, moving A to 2 gives B C A, then moving C to 0 gives C B
    // A.
    m_pMapObjeto->MoverObjeto(pUna, nHasta);
    m_pMapObjeto->MoverObjeto(pOtra, nDesde);
    Reset();
    NotificaUpdate(this, eHintOrdenFisico, m_pMapObjeto.Get());
    Select(nHasta, true);
}
