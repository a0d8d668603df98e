/*
 * Edits the capillaries of a pipe, which are pairs of a destination field and a formula. Reset()
 * reads them from the pipe into the list widget. The actions of the bar and the edits made in the
 * widget itself go through Cambia(), which writes the widget's pairs back to the pipe inside one
 * undo step and notifies the other views. m_bDeLista selects between the two families of catalogue
 * functions, for list pipes and for record pipes.
 */
#include "vcmaptuboeditview.h"
#include "boxes/registry/vcmapestibador.h"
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

// m_nFila is the row of the property that gives the source table and the candidates, and it is
// also the row named in the notices: 4 for a TuboLista, otherwise 2. Reset() has to stay last,
// because it updates the actions and the list created before it.
VCMapTuboEditView::VCMapTuboEditView(VCMapObjeto *pTubo, QWidget *pParent, Qt::WindowFlags flags)
    : VCMapObjetoEditView(pTubo, pParent, flags)
    , m_bDeLista(pTubo->GetTipo() == EMITipoMapObjeto::TuboLista)
    , m_nFila(m_bDeLista ? 4 : 2)
{
    using R = VCGestorRecursos;
    using L = VCEditFormulaIdentificadorList;
    QString szPropiedad;
    VCMapObjeto::GetNombrePropiedad(pTubo->GetTipo(), m_nFila, szPropiedad);
    m_pLista = new VCEditFormulaIdentificadorListTubos(szPropiedad, GetIconoTipo(pTubo->GetTipo()), this);

    QToolBar *pBarra = m_bDeLista ? CreaBarraDeVista(this, tr("Tubos de lista"), "TbarTubosLista") : CreaBarraDeVista(this, tr("Tubos de ficha"), "TbarTubosFicha");
    // The outer lambda is only used in this constructor and may capture by reference. The inner
    // ones run later, so they copy the text and the method pointer; the current item is read when
    // the action is triggered.
    const auto delActual = [&](R::EIdIcono eIcono, QString const &szTexto, QKeySequence const &teclas, void (L::*pCambio)(int)) {
        return AddAccionDeVista(pBarra, eIcono, szTexto, teclas, [=] { Cambia(szTexto, [=] { (m_pLista->*pCambio)(m_pLista->GetCurrentItem()); }); });
    };
    m_pActionNuevo = AddAccionDeVista(pBarra, R::tg_add, tr("Nuevo capilar"), QKeySequence::New,
                                      [this] { Cambia(m_pActionNuevo->text(), [this] { m_pLista->NewItem(); }); });
    m_pActionBorrar = delActual(R::tg_delete, tr("Borrar capilar"), QKeySequence::Delete, &L::DeleteItem);
    m_pActionAutomaticos = AddAccionDeVista(pBarra, R::tg_auto_fix, m_bDeLista ? tr("Capilares automaticos") : tr("Capilares automáticos"), {},
                                            [this] { onCapilaresAutomaticos(); });
    m_pActionSubir = delActual(R::tg_arrow_up, tr("Subir en la lista"), VCKeySequence(VCKeySequence::eKeySubir), &L::SubirItem);
    m_pActionBajar = delActual(R::tg_arrow_down, tr("Bajar en la lista"), VCKeySequence(VCKeySequence::eKeyBajar), &L::BajarItem);

    setCentralWidget(m_pLista);
    setFocusProxy(m_pLista);
    PonMenuDeBarra(m_pLista, pBarra);
    // The widget has already changed its pairs when it sends this signal, so the change passed on
    // is empty and Cambia() only has to store the result.
    connect(m_pLista, &L::itemModificado, this, [this] { Cambia(GetTextoModificar(m_pMapObjeto, m_nFila, VCMapObjeto::NingunaComun), [] {}); });
    connect(m_pLista, &L::currentItemChanged, this, &VCMapTuboEditView::onChangeSelection);
    Reset();
}

VCMapObjeto const *VCMapTuboEditView::GetTablaOrigen() const
{
    VCIdentificadorRef tabla;
    m_pMapObjeto->GetTablaPropiedad(m_nFila, tabla);
    return GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla);
}

VCMapObjeto const *VCMapTuboEditView::GetTablaDestino() const
{
    return GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, (m_bDeLista ? GetTablaDestinoTuboLista : GetTablaDestinoTuboFicha)(m_pMapObjeto));
}

// The values are those the property in m_nFila offers; onCapilaresAutomaticos() reads them as
// field identifiers.
QList<QVariant> VCMapTuboEditView::GetCandidatos() const
{
    VCEnumList campos;
    m_pMapObjeto->GetItemsPropiedad(m_nFila, campos);
    return campos.m_aValores;
}

void VCMapTuboEditView::Reset()
{
    if (!m_pMapObjeto)
        return;
    Capilares capilares = (m_bDeLista ? GetFormulasResolucionCamposEnDestinoTuboLista : GetFormulasResolucionCamposEnDestinoTuboFicha)(m_pMapObjeto);
    VCMapObjeto const *pDestino = GetTablaDestino();
    // The first pair decides for the whole list. Only this local copy is converted; the pipe keeps
    // its old form until Cambia() writes the pairs.
    if (!capilares.isEmpty() && capilares.first().first.IsEmpty()) {         // an old list: formula n is for field n
        VCMapObjeto::Sublista const *pCampos = pDestino ? pDestino->GetSublista(EMITipoMapObjeto::Campo) : nullptr;
        for (int n = 0; pCampos && n < qMin(capilares.size(), pCampos->size()); n++) {
            if ((m_bDeLista ? EsCampoValidoTuboLista : EsCampoValidoTuboFicha)(m_pMapObjeto, pCampos->at(n)))
                capilares[n].first = pCampos->at(n)->GetIdentificador();
        }
        // Formulas without a valid field still have an empty identifier and are dropped. With 5
        // formulas and 3 fields, the second of them not valid, formulas 0 and 2 remain; without a
        // destination table none do.
        capilares.erase(std::remove_if(capilares.begin(), capilares.end(), [](auto const &par) { return par.first.IsEmpty(); }), capilares.end());
    }
    m_pLista->reInit(capilares, m_pMapObjeto, GetTablaOrigen(), GetCandidatos(), pDestino);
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
    // Using -1 when read-only disables the three actions that need a current item. Otherwise, with
    // 3 pairs, item 0 can't go up and item 2 can't go down.
    const int nActual = m_bSoloLectura ? -1 : m_pLista->GetCurrentItem();
    m_pActionNuevo->setEnabled(!m_bSoloLectura);
    m_pActionAutomaticos->setEnabled(!m_bSoloLectura);
    m_pActionBorrar->setEnabled(nActual >= 0);
    m_pActionSubir->setEnabled(nActual >= 1);
    m_pActionBajar->setEnabled(nActual >= 0 && nActual < m_pLista->m_aPares.size() - 1);
}

// The list as it is afterwards goes into the pipe, as one step.
void VCMapTuboEditView::Cambia(QString const &szPaso, std::function<void()> const &cambia)
{
    // Changing the widget in cambia() may make it send itemModificado, which leads back here; the
    // flag keeps that from starting a second step.
    if (m_bCambiando || !EsEditable())
        return;
    const QScopedValueRollback<bool> cambiando(m_bCambiando, true);
    // The step must be opened before cambia() alters anything. It is destroyed before the rollback
    // object, so m_bCambiando is still set while the step is being closed.
    const VCUndoStacker paso(m_pUndoStack, new VCUndoCommandMO(m_pMapObjeto, szPaso));
    cambia();
    (m_bDeLista ? SetFormulasResolucionCamposEnDestinoTuboLista : SetFormulasResolucionCamposEnDestinoTuboFicha)(m_pMapObjeto, m_pLista->m_aPares);
    NotificaModificado(this, m_pMapObjeto, m_nFila, VCMapObjeto::NingunaComun);
    onChangeSelection();
}

void VCMapTuboEditView::onCapilaresAutomaticos()
{
    VCMapObjeto const *pOrigen = GetTablaOrigen();
    if (!pOrigen || !GetTablaDestino()) {
        QMessageBox::information(this, QString(), tr("No existe la tabla asociada o la tabla de destino"));
        return;
    }
    // Capturing by reference is fine here because Cambia() calls the function before it returns.
    Cambia(m_pActionAutomaticos->text(), [&] {
        Capilares capilares = m_pLista->m_aPares;
        for (QVariant const &candidato : GetCandidatos()) {
            const auto id = candidato.value<VCIdentificadorPrimario>();
            // Existing pairs keep their formulas. With a pair for A and candidates A, B and C, of
            // which C is not a field of the source table, only B is added, with # and its
            // identifier as the formula. Running it again adds no pairs.
            const bool bPuesto = std::any_of(capilares.begin(), capilares.end(), [&](auto const &par) { return par.first == id; });
            if (!bPuesto && pOrigen->GetObjeto(EMITipoMapObjeto::Campo, id))
                capilares.append({id, VCFormula(QLatin1Char('#') + id.GetTexto())});
        }
        // Cambia() stores the widget's pairs afterwards, so the extended copy has to be put into
        // the widget first.
        m_pLista->reInit(capilares, m_pMapObjeto, pOrigen, GetCandidatos(), GetTablaDestino());
    });
}
