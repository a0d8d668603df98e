/*
 * Edits the capillaries of a pipe, which are pairs of a destination field and a formula, for both
 * list pipes and record pipes. Reset() reads them from the pipe into the list widget and keeps
 * them in m_aCapilares as the state to compare with. Changes by actions or in the widget itself go
 * through Cambia(), which writes the list back as an undo step only if it differs from that state.
 * m_bDeLista selects the functions and the property number for the kind of pipe.
 */
#include "vcmaptuboeditview.h"
#include "boxes/registry/vcmapestibador.h"
#include "browse/pickers/filasselector.h"
#include "catalogue/data/tuboficha.h"
#include "catalogue/data/tubolista.h"
#include "editviews/base/barravista.h"
#include "editviews/base/vcundocommandmo.h"
#include "model/values/vcenumlist.h"
#include "properties/formula/vceditformulaidentificadorlist.h"
#include "shell/windows/vckeysequence.h"
#include <QMessageBox>
#include <QScopedValueRollback>

using Capilares = QList<VCEditFormulaIdentificadorList::Par>;

VCMapTuboEditView::VCMapTuboEditView(VCMapObjeto *pTubo, QWidget *pParent, Qt::WindowFlags flags)
    : VCMapObjetoEditView(pTubo, pParent, flags)
    , m_bDeLista(pTubo->GetTipo() == EMITipoMapObjeto::TuboLista)
    , m_nFila(m_bDeLista ? 4 : 2)
{
    QString szPropiedad;
    VCMapObjeto::GetNombrePropiedad(pTubo->GetTipo(), m_nFila, szPropiedad);
    m_pLista = new VCEditFormulaIdentificadorListTubos(szPropiedad, GetIconoTipo(pTubo->GetTipo()), this);
    setCentralWidget(m_pLista);
    setFocusProxy(m_pLista);
    CreaBarra();
    connect(m_pLista, &VCEditFormulaIdentificadorList::currentItemChanged, this, &VCMapTuboEditView::onChangeSelection);
    // The widget has already changed when this signal comes, so the change passed to Cambia() is
    // empty and only the comparison and the writing remain.
    connect(m_pLista, &VCEditFormulaIdentificadorList::itemModificado, this, [this] {
        Cambia(GetTextoModificar(m_pMapObjeto, m_nFila, VCMapObjeto::NingunaComun), [] {});
    });
    // Comes last because it ends in onChangeSelection(), which dereferences the actions that
    // CreaBarra() creates.
    Reset();
}

void VCMapTuboEditView::CreaBarra()
{
    using R = VCGestorRecursos;
    using L = VCEditFormulaIdentificadorList;
    QToolBar *pBarra = m_bDeLista ? CreaBarraDeVista(this, tr("Tubos de lista"), "TbarTubosLista")
                                  : CreaBarraDeVista(this, tr("Tubos de ficha"), "TbarTubosFicha");
    // Builds an action that calls a method of the list with the current item. The inner lambdas
    // capture by value because they run long after this function has returned; the current item is
    // read only then.
    const auto delActual = [&](R::EIdIcono eIcono, QString const &szTexto, QKeySequence const &teclas, void (L::*pCambio)(int)) {
        return AddAccionDeVista(pBarra, eIcono, szTexto, teclas, [=] {
            Cambia(szTexto, [=] { (m_pLista->*pCambio)(m_pLista->GetCurrentItem()); });
        });
    };
    const QString szAutomaticos = m_bDeLista ? tr("Capilares automaticos") : tr("Capilares automáticos");
    m_pActionNuevo = AddAccionDeVista(pBarra, R::tg_add, tr("Nuevo capilar"), QKeySequence::New,
                                      [this] { Cambia(m_pActionNuevo->text(), [this] { m_pLista->NewItem(); }); });
    m_pActionBorrar = delActual(R::tg_delete, tr("Borrar capilar"), QKeySequence::Delete, &L::DeleteItem);
    m_pActionAutomaticos = AddAccionDeVista(pBarra, R::tg_auto_fix, szAutomaticos, {}, [this] { onCapilaresAutomaticos(); });
    m_pActionSubir = delActual(R::tg_arrow_up, tr("Subir en la lista"), VCKeySequence(VCKeySequence::eKeySubir), &L::SubirItem);
    m_pActionBajar = delActual(R::tg_arrow_down, tr("Bajar en la lista"), VCKeySequence(VCKeySequence::eKeyBajar), &L::BajarItem);
    PonMenuDeBarra(m_pLista, pBarra);
}

VCMapObjeto const *VCMapTuboEditView::GetTablaOrigen() const
{
    // The table depends on the property that contains the formulas. The result can be null, and
    // onCapilaresAutomaticos() checks for that.
    VCIdentificadorRef tabla;
    m_pMapObjeto->GetTablaPropiedad(m_nFila, tabla);
    return GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla);
}

VCMapObjeto const *VCMapTuboEditView::GetTablaDestino() const
{
    // Both functions have the same signature, so one pointer serves for either kind of pipe.
    // Reset() and Cambia() choose their functions in the same way.
    const auto lee = m_bDeLista ? GetTablaDestinoTuboLista : GetTablaDestinoTuboFicha;
    return GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, lee(m_pMapObjeto));
}

QList<QVariant> VCMapTuboEditView::GetCandidatos() const
{
    VCEnumList campos;
    m_pMapObjeto->GetItemsPropiedad(m_nFila, campos);
    return campos.m_aValores;
}

// If the formulas are stored without fields, formula n is for field n of the destination: adds the fields.
static Capilares ConSusCampos(Capilares const &capilares, VCMapObjeto const *pDestino, QList<QVariant> const &candidatos)
{
    // The first pair decides for the whole list: if it has a field, nothing is converted.
    if (capilares.isEmpty() || !capilares.first().first.IsEmpty())
        return capilares;
    const QList<VCMapObjeto const *> campos = pDestino ? FilasSelector::Hijos(pDestino, EMITipoMapObjeto::Campo)
                                                       : QList<VCMapObjeto const *>();
    Capilares convertidos;
    for (int n = 0; n < capilares.size(); n++) {
        const auto esSuCampo = [&](QVariant const &id) { return id.value<VCIdentificadorPrimario>() == campos[n]->GetIdentificador(); };
        // The size is checked first because esSuCampo reads campos[n]. Formulas #A, #B and #C for
        // destination fields X and Y, of which only Y is a candidate, give the single pair Y with
        // #B: X is no candidate, and #C has no field at its position.
        if (n < campos.size() && std::any_of(candidatos.begin(), candidatos.end(), esSuCampo))
            convertidos.append({campos[n]->GetIdentificador(), capilares[n].second});
        else if (!capilares[n].first.IsEmpty())
            convertidos.append(capilares[n]);
    }
    return convertidos;
}

void VCMapTuboEditView::Reset()
{
    if (!m_pMapObjeto)
        return;
    const auto lee = m_bDeLista ? GetFormulasResolucionCamposEnDestinoTuboLista : GetFormulasResolucionCamposEnDestinoTuboFicha;
    const QList<QVariant> candidatos = GetCandidatos();
    // Keeps the converted pairs, not those stored in the pipe. Cambia() thus finds no difference
    // after a mere display, and the pipe keeps its old form until the user changes something.
    m_aCapilares = ConSusCampos(lee(m_pMapObjeto), GetTablaDestino(), candidatos);
    m_pLista->reInit(m_aCapilares, m_pMapObjeto, GetTablaOrigen(), candidatos, GetTablaDestino());
    onChangeSelection();
}

void VCMapTuboEditView::SetSoloLectura(bool bSoloLectura)
{
    VCMapObjetoEditView::SetSoloLectura(bSoloLectura);
    m_pLista->SetSoloLectura(bSoloLectura);
    onChangeSelection();
}

void VCMapTuboEditView::onChangeSelection()
{
    // Read-only counts as no current item, which disables deleting and moving at once.
    const int nActual = m_bSoloLectura ? -1 : m_pLista->GetCurrentItem();
    m_pActionNuevo->setEnabled(!m_bSoloLectura);
    m_pActionAutomaticos->setEnabled(!m_bSoloLectura);
    m_pActionBorrar->setEnabled(nActual >= 0);
    m_pActionSubir->setEnabled(nActual >= 1);
    // With three pairs, item 2 is the last: 2 < 2 is false, so it can't move down, while item 0
    // can't move up.
    m_pActionBajar->setEnabled(nActual >= 0 && nActual < m_pLista->m_aPares.size() - 1);
}

// Runs a change of the list, and then writes the list into the pipe as one undo step. Writes nothing if the list is still
// the same: it may show fewer capillaries than the pipe contains.
void VCMapTuboEditView::Cambia(QString const &szPaso, std::function<void()> const &cambia)
{
    // A change made below can make the list emit itemModificado, which leads back here. The flag
    // ends that inner call, so that one action gives one undo step.
    if (m_bCambiando || !EsEditable())
        return;
    const QScopedValueRollback<bool> cambiando(m_bCambiando, true);
    cambia();
    // Also needed when nothing is written, since the change may have moved the current item.
    onChangeSelection();
    if (m_pLista->m_aPares == m_aCapilares)
        return;
    const auto pon = m_bDeLista ? SetFormulasResolucionCamposEnDestinoTuboLista : SetFormulasResolucionCamposEnDestinoTuboFicha;
    // The command is created before the pipe is written, and the stacker stays alive until the
    // notice has been sent.
    const VCUndoStacker paso(m_pUndoStack, new VCUndoCommandMO(m_pMapObjeto, szPaso));
    // The written list becomes the new state to compare with; otherwise the next call would write
    // it again.
    m_aCapilares = m_pLista->m_aPares;
    pon(m_pMapObjeto, m_aCapilares);
    NotificaModificado(this, m_pMapObjeto, m_nFila, VCMapObjeto::NingunaComun);
}

void VCMapTuboEditView::onCapilaresAutomaticos()
{
    VCMapObjeto const *pOrigen = GetTablaOrigen();
    if (!pOrigen || !GetTablaDestino()) {
        QMessageBox::information(this, QString(), tr("No existe la tabla asociada o la tabla de destino"));
        return;
    }
    // Must come before Cambia(): while that runs, its flag would swallow an itemModificado from
    // the finished edit.
    m_pLista->TerminaEdicion();
    Cambia(m_pActionAutomaticos->text(), [&] {
        // Works on a copy, and reInit() then puts it into the list as a whole. If no field was
        // added, the list equals m_aCapilares and Cambia() makes no undo step.
        Capilares capilares = m_pLista->m_aPares;
        for (QVariant const &candidato : GetCandidatos()) {
            const auto id = candidato.value<VCIdentificadorPrimario>();
            const bool bPuesto = std::any_of(capilares.begin(), capilares.end(), [&](auto const &par) { return par.first == id; });
            // Adds only candidates that have no pair yet and that the source table has under the
            // same identifier, so existing formulas stay. A field NAME gets the formula #NAME.
            if (!bPuesto && pOrigen->GetObjeto(EMITipoMapObjeto::Campo, id))
                capilares.append({id, VCFormula(QLatin1Char('#') + id.GetTexto())});
        }
        m_pLista->reInit(capilares, m_pMapObjeto, pOrigen, GetCandidatos(), GetTablaDestino());
    });
}
