#include "vchistorial.h"
#include "boxes/vcmapcaja.h"
#include "editviews/base/vcmapobjetoeditview.h"
#include "editviews/base/vcundocommandmo.h"
#include "editviews/base/vcundocommandproyecto.h"
#include "vcventanaentorno.h"
#include <QDockWidget>
#include <QScopedValueRollback>

// Returns null for a step of the project's trees.
static VCMapObjeto *GetObjetoDelPaso(QUndoCommand const *pPaso)
{
    auto *pDeObjeto = dynamic_cast<VCUndoCommandMO const *>(pPaso);
    return pDeObjeto ? pDeObjeto->GetObjetoGuardado() : nullptr;
}

static VCMapCaja *GetCajaDelPaso(QUndoCommand const *pPaso)
{
    if (auto *pDeProyecto = dynamic_cast<VCUndoCommandProyecto const *>(pPaso))
        return pDeProyecto->GetCaja();
    auto *pDeObjeto = dynamic_cast<VCUndoCommandMO const *>(pPaso);
    return pDeObjeto ? pDeObjeto->GetCaja() : nullptr;
}

VCHistorial::VCHistorial(VCVentanaEntorno &ventana) : QObject(&ventana), m_ventana(ventana), m_pProyecto(new QUndoStack(this))
{
    m_pProyecto->setUndoLimit(300);                      // each step contains whole objects, even after they are saved
    AddPila(m_pProyecto, nullptr);
}

VCHistorial::~VCHistorial()
{
    m_pProyecto->disconnect(this);
}

// Adds an undo stack. The project's steps contain old states of the object. Undoing one would also undo
// what was changed in the editor since. So these steps wait until the editor's steps are undone (GetMasReciente), and
// are dropped when that is no longer possible.
void VCHistorial::AddPila(QUndoStack *pPila, VCMapObjeto *pEditado)
{
    const auto pnHechos = std::make_shared<int>(0);
    const auto esSuyo = [pObjeto = VCObjetoVivo(pEditado)](QUndoCommand const *pPaso) {
        return pObjeto && GetObjetoDelPaso(pPaso) == pObjeto;
    };
    connect(pPila, &QUndoStack::indexChanged, this, [this, pPila, pnHechos, esSuyo](int nIndex) {
        const bool bHecho = nIndex >= std::exchange(*pnHechos, nIndex);
        if (m_bQuitando)
            return;
        if (QUndoCommand const *pPaso = pPila->command(bHecho ? nIndex - 1 : nIndex)) {
            QWidget *pVista = m_ventana.GetCurrentVistaMDI();
            const bool bNuevo = !m_marcas.contains(pPaso);
            if (bNuevo && pVista && pVista->isAncestorOf(m_ventana.GetFoco()))
                m_marcas[pPaso].pDesde = pVista;
            m_marcas[pPaso].nMomento = m_bJunta ? m_nMomento : ++m_nMomento;
            if (bNuevo)
                m_nMomentoNuevo = m_nMomento;
        }
        if (pPila != m_pProyecto && (bHecho || pPila->count() == 0))
            Caduca(esSuyo, pPila->count() > 0 ? m_pProyecto->index() : 0);
        QuitaCaducados();
    });
    if (QWidget const *pVista = pEditado ? m_ventana.GetVista(pEditado) : nullptr) {
        connect(pVista, &QObject::destroyed, this, [this, pnHechos, esSuyo] {
            if (*pnHechos > 0)
                Caduca(esSuyo);
            QuitaCaducados();
        });
    }
}

// --- Undoing and redoing -------------------------------------------------------------------------------------------------

QList<QUndoStack *> VCHistorial::GetPilas() const
{
    QList<QUndoStack *> pilas {m_pProyecto};
    for (VCMapObjetoEditView const *pEditor : m_ventana.findChildren<VCMapObjetoEditView *>()) {
        if (pEditor->GetUndoStack())
            pilas.append(pEditor->GetUndoStack());
    }
    return pilas;
}

quint64 VCHistorial::GetMomento(QUndoStack const *pPila, int nDesplazamiento) const
{
    return m_marcas.value(pPila->command(pPila->index() + nDesplazamiento)).nMomento;
}

// True: the focus is in the trees of the project, in a list of results or, unless bSoloArboles, in the property grid.
static bool EstaEnProyecto(VCVentanaEntorno const &ventana, bool bSoloArboles = false)
{
    const auto tieneFoco = [&ventana](char const *pszDock) {
        auto const *pDock = ventana.findChild<QDockWidget *>(QLatin1String(pszDock), Qt::FindDirectChildrenOnly);
        return pDock && pDock->isAncestorOf(ventana.GetFoco());
    };
    return tieneFoco("Solucion") || tieneFoco("Proyecto") || tieneFoco("Objetos") || tieneFoco("Errores")
        || tieneFoco("Usos") || tieneFoco("Usados") || tieneFoco("BuscarEnObjetos") || (!bSoloArboles && tieneFoco("Propiedades"));
}

static QUndoStack *GetPilaDe(QWidget *pVista)
{
    auto const *pEditor = qobject_cast<VCMapObjetoEditView *>(pVista);
    return pEditor && pEditor->EsEditable() ? pEditor->GetUndoStack() : nullptr;
}

static bool QuitaAlDeshacer(QUndoCommand const *pPaso, VCMapObjeto const *pObjeto)
{
    if (auto *pDeObjeto = dynamic_cast<VCUndoCommandMO const *>(pPaso))
        return pDeObjeto->Quita(pObjeto);
    auto *pDeProyecto = dynamic_cast<VCUndoCommandProyecto const *>(pPaso);
    return pDeProyecto && pDeProyecto->Quita(pObjeto->GetObjetoPrincipal());
}

QUndoStack *VCHistorial::GetMasReciente(int nDesplazamiento) const
{
    const auto paso = [=](QUndoStack const *pPila) { return pPila->command(pPila->index() + nDesplazamiento); };
    QWidget *pVista = m_ventana.GetCurrentVistaMDI();
    VCMapObjeto const *pEditado = m_ventana.GetObjetoActual();
    if (pEditado)
        pEditado = pEditado->GetFirstObjetoAscendienteEditableMDI();
    QWidget *pSuya = m_ventana.GetVista(pEditado);
    if (pVista && pVista->isAncestorOf(m_ventana.GetFoco())) {
        pSuya = pVista;
        pEditado = m_ventana.GetEditViewActual() ? m_ventana.GetEditViewActual()->GetMapObjeto() : nullptr;
    }
    QList<QUndoStack *> pilas {GetPilaDe(pSuya)};
    if (!pVista || EstaEnProyecto(m_ventana)) {
        pilas << m_pProyecto << GetPilaDe(pVista) << GetPilaDe(m_ventana.GetVista(GetObjetoDelPaso(paso(m_pProyecto))));
        for (QUndoStack *pPila : GetPilas()) {
            if (EstaEnProyecto(m_ventana, true) && !m_marcas.value(paso(pPila)).pDesde)
                pilas.append(pPila);
        }
    } else {
        for (QUndoStack *pPila : GetPilas()) {
            VCMapObjeto const *pCambiado = GetObjetoDelPaso(paso(pPila));
            const bool bHechoAqui = pCambiado && pSuya && m_marcas.value(paso(pPila)).pDesde == pSuya;
            const bool bLoQuita = !pCambiado && pEditado && !pEditado->GetObjetoPadre() && QuitaAlDeshacer(paso(pPila), pEditado);
            if (bHechoAqui || bLoQuita || (pCambiado && pCambiado == pEditado))
                pilas.append(pPila);
        }
    }
    QUndoStack *pUltima = nullptr;
    for (QUndoStack *pPila : qAsConst(pilas)) {
        if (pPila && GetMomento(pPila, nDesplazamiento) > (pUltima ? GetMomento(pUltima, nDesplazamiento) : 0))
            pUltima = pPila;
    }
    return pUltima;
}

// Undoing the creation of an object also deletes its editor, with the steps that could be redone
// there. Redoes them first, so that the object is complete when it is created again. Steps undone
// before the latest new step of any stack stay undone.
void VCHistorial::CompletaLoQueSeVa(QUndoStack const *pPila) const
{
    QUndoCommand const *pPaso = pPila->command(pPila->index() - 1);
    for (VCMapObjetoEditView *pEditor : m_ventana.findChildren<VCMapObjetoEditView *>()) {
        QUndoStack *pSuya = pEditor->EsEditable() ? pEditor->GetUndoStack() : nullptr;
        if (!pSuya || pSuya == pPila || !pSuya->canRedo() || !QuitaAlDeshacer(pPaso, pEditor->GetMapObjeto()))
            continue;
        while (pSuya->canRedo() && GetMomento(pSuya, 0) > m_nMomentoNuevo)
            pSuya->redo();
    }
}

// Executes a step. All boxes share the project's stack, so the step's box becomes current:
// otherwise the user might not see the change.
void VCHistorial::DaPaso(QUndoStack *pPila, QUndoCommand const *pPaso, void (QUndoStack::*pHaz)())
{
    const QScopedValueRollback<bool> enProyecto(m_bEnProyecto, pPila == m_pProyecto);
    VCMapCaja *pCaja = m_bEnProyecto || EstaEnProyecto(m_ventana, true) ? GetCajaDelPaso(pPaso) : nullptr;
    (pPila->*pHaz)();
    if (pCaja)
        m_ventana.SetCajaActual(pCaja);
}

// Undoing a step of the project restores an old state of an object. That would also undo what was changed in the object's
// editor since. Returns the latest of those changes, or null.
QUndoCommand const *VCHistorial::GetEscritoDespues(QUndoStack const *pPila, QUndoCommand const *pPaso) const
{
    QUndoStack const *pSuya = pPila == m_pProyecto ? GetPilaDe(m_ventana.GetVista(GetObjetoDelPaso(pPaso))) : nullptr;
    return pSuya ? pSuya->command(pSuya->index() - 1) : nullptr;
}

// Returns a step that must be undone (or redone) before all steps of nMomento can be; null if there is none.
QUndoCommand const *VCHistorial::GetLoQueVaAntes(int nDesplazamiento, quint64 nMomento) const
{
    for (QUndoStack const *pPila : GetPilas()) {
        QUndoCommand const *pAntes = nullptr;
        int n = pPila->index() + nDesplazamiento;
        while (QUndoCommand const *pPaso = pPila->command(n)) {
            n += nDesplazamiento < 0 ? -1 : 1;
            if (pPaso->isObsolete())
                continue;
            const bool bSuyo = m_marcas.value(pPaso).nMomento == nMomento;
            if (!pAntes && !bSuyo)
                pAntes = pPaso;
            else if (!pAntes && nDesplazamiento < 0)
                pAntes = GetEscritoDespues(pPila, pPaso);
            if (pAntes && bSuyo)
                return pAntes;
        }
    }
    return nullptr;
}

// Undoes or redoes all steps with the same number, in all stacks. If another step has to be undone or redone
// before, shows its name and does at most one step.
void VCHistorial::DaJuntos(int nDesplazamiento, void (QUndoStack::*pHaz)())
{
    QUndoStack *pPila = GetMasReciente(nDesplazamiento);
    if (!pPila)
        return;
    const quint64 nMomento = GetMomento(pPila, nDesplazamiento);
    QUndoCommand const *pAntes = GetLoQueVaAntes(nDesplazamiento, nMomento);
    if (pAntes)
        m_ventana.Informa(Drafton::tr("En otro objeto va antes: %1").arg(pAntes->text()));
    if (nDesplazamiento < 0 && GetEscritoDespues(pPila, pPila->command(pPila->index() - 1)))
        return;
    const QScopedValueRollback<bool> junta(m_bJunta);
    while (pPila) {
        if (nDesplazamiento < 0)
            CompletaLoQueSeVa(pPila);
        DaPaso(pPila, pPila->command(pPila->index() + nDesplazamiento), pHaz);
        m_bJunta = true;
        QuitaCaducados();
        const QList<QUndoStack *> pilas = GetPilas();
        const auto otra = std::find_if(pilas.cbegin(), pilas.cend(), [&](auto *p) { return GetMomento(p, nDesplazamiento) == nMomento; });
        pPila = pAntes || otra == pilas.cend() ? nullptr : *otra;
    }
}

void VCHistorial::Deshacer()
{
    DaJuntos(-1, &QUndoStack::undo);
}

void VCHistorial::Rehacer()
{
    DaJuntos(0, &QUndoStack::redo);
}

void VCHistorial::Junta(std::function<void()> const &haz)
{
    // True: the last change has created no step, so the steps of haz get a new number. This happens with pictures,
    // whose editor only records changes of the image.
    if (m_nMomento == m_nMomentoAntes)
        m_nMomento++;
    const QScopedValueRollback<bool> junta(m_bJunta, true);
    haz();
}

// --- Obsolete steps ------------------------------------------------------------------------------------------------------

void VCHistorial::Caduca(std::function<bool(QUndoCommand const *)> const &sobra, int nDesde)
{
    for (int i = nDesde; i < m_pProyecto->count(); i++) {
        if (sobra(m_pProyecto->command(i)))
            const_cast<QUndoCommand *>(m_pProyecto->command(i))->setObsolete(true);
    }
    QuitaCaducados();
}

// QUndoStack deletes an obsolete step, without executing it, when it is asked to undo or redo it.
void VCHistorial::QuitaCaducados()
{
    if (m_bEnProyecto || m_bQuitando)
        return;
    const QScopedValueRollback<bool> quitando(m_bQuitando, true);
    while (m_pProyecto->canUndo() && m_pProyecto->command(m_pProyecto->index() - 1)->isObsolete())
        m_pProyecto->undo();
    while (m_pProyecto->canRedo() && m_pProyecto->command(m_pProyecto->index())->isObsolete())
        m_pProyecto->redo();
    QHash<QUndoCommand const *, Marca> vivas;            // a new step may have the address of a deleted one
    for (QUndoStack const *pPila : GetPilas()) {
        for (int n = 0; n < pPila->count(); n++)
            vivas.insert(pPila->command(n), m_marcas.value(pPila->command(n)));
    }
    m_marcas = vivas;
    emit cambiado();
}

void VCHistorial::OlvidaCaja(VCMapCaja const *pCaja)
{
    Caduca([pCaja](QUndoCommand const *pPaso) { return GetCajaDelPaso(pPaso) == pCaja; });
}

// --- Steps for changes that others notify --------------------------------------------------------------------------------

void VCHistorial::OnUpdateView(VCView *, int nHint, void *p1, void *p2, void *p3, void *p4, void *, void *)
{
    if (nHint == eHintAntesModificar) {
        m_nombreAnterior.AntesDeModificar(GetObjetoAviso(p1), GetComunAviso(p3));
        m_nMomentoAntes = m_nMomento;
    }
    if (nHint == eHintAntesDeshacerObjeto)
        m_pPendiente.reset();
    if (nHint > eHintOrdenFisico)
        return;
    if (VCUndoCommandMO::GetOperacion(nHint) != VCUndoCommandMO::eTextoLibre)
        return Prepara(nHint, p1, p2, p3);
    VCMapObjeto *pObjeto = GetObjetoAviso(p1);
    if (m_pPendiente)
        return Termina(pObjeto);
    if (nHint == eHintModificado && GetComunAviso(p3) == VCMapObjeto::Identificador && !m_bEnProyecto)
        SigueRenombrado(pObjeto, m_nombreAnterior.Toma(pObjeto, static_cast<VCIdentificadorPrimario const *>(p4)));
}

// For a renaming that is recorded in another stack. The steps in this stack contain the old identifier: updates
// them, or drops them if that isn't possible.
void VCHistorial::SigueRenombrado(VCMapObjeto *pObjeto, std::optional<VCIdentificadorPrimario> const &idAntes)
{
    if (idAntes == pObjeto->GetIdentificador())          // not renamed: the new identifier was already used
        return;
    Caduca([&](QUndoCommand const *pPaso) {
        VCMapObjeto const *pGuardado = GetObjetoDelPaso(pPaso);
        if (pGuardado && (pGuardado == pObjeto || pObjeto->EsDescendienteDe(pGuardado)))
            return false;                                    // the renaming has to be undone before this step
        if (auto *pDeProyecto = dynamic_cast<VCUndoCommandProyecto *>(const_cast<QUndoCommand *>(pPaso))) {
            if (idAntes)
                pDeProyecto->SigueRenombrado(pObjeto, *idAntes);
            return false;
        }
        auto *pDeObjeto = dynamic_cast<VCUndoCommandMO *>(const_cast<QUndoCommand *>(pPaso));
        return idAntes ? pDeObjeto && !pDeObjeto->SigueRenombrado(pObjeto, *idAntes) : UsaObjeto(pGuardado, pObjeto);
    });
}

// True: the object's editor records its changes, so they get no step here. The editor of a picture records only the image.
// Other changes of the picture get steps here until it has recorded something.
static bool HaceSusPasos(QWidget *pVista)
{
    auto const *pEditor = qobject_cast<VCMapObjetoEditView const *>(pVista);
    return pEditor && (pEditor->GetMapObjeto()->GetTipo() != EMITipoMapObjeto::Dibujo || pEditor->GetUndoStack()->canUndo());
}

void VCHistorial::Prepara(int nHint, void *p1, void *p2, void *p3)
{
    m_pPendiente.reset();
    auto *pContenedor = static_cast<VCContenedorMapObjetos *>(p1);
    VCMapObjeto *pObjeto = GetObjetoAviso(p1);
    const int nOperacion = VCUndoCommandMO::GetOperacion(nHint);
    if (!PuedeModificarse(pContenedor))
        return;
    if (!pObjeto) {
        if (nHint == eHintAntesInsertar)
            m_pPendiente = std::make_unique<VCUndoCommandProyecto>(GetCajaDe(pContenedor), VCUndoCommandProyecto::eCrear);
    } else if (nHint == eHintAntesEliminar && !pObjeto->GetObjetoPadre()) {
        auto pPaso = std::make_unique<VCUndoCommandProyecto>(pObjeto->GetCaja(), VCUndoCommandProyecto::eBorrar);
        pPaso->AddMOBorrado(pObjeto);
        m_pPendiente = std::move(pPaso);
    } else if (HaceSusPasos(m_ventana.GetVista(VCUndoCommandMO::GetObjetoGuardado(pObjeto, nOperacion)))) {
        return;
    } else if (nHint == eHintAntesModificar) {
        const QString szTexto = VCMapObjetoEditView::GetTextoModificar(pObjeto, GetFilaAviso(p2), GetComunAviso(p3));
        m_pPendiente = std::make_unique<VCUndoCommandMO>(pObjeto, szTexto);
    } else {
        const auto eTipo = nHint == eHintAntesInsertar ? *static_cast<EMITipoMapObjeto *>(p2) : EMITipoMapObjeto::Ninguno;
        m_pPendiente = std::make_unique<VCUndoCommandMO>(pObjeto, nOperacion, eTipo);
    }
}

void VCHistorial::Termina(VCMapObjeto *pObjeto)
{
    auto *pDeProyecto = dynamic_cast<VCUndoCommandProyecto *>(m_pPendiente.get());
    if (pDeProyecto && pObjeto && !pObjeto->GetObjetoPadre())
        pDeProyecto->AddMOCreado(pObjeto);               // ignored by a step that has deleted an object
    m_pProyecto->push(m_pPendiente.release());
}
