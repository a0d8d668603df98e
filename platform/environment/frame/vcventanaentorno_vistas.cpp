#include "vcventanaentorno.h"
#include "boxes/registry/cajasdeotros.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "campotecleado.h"
#include "catalogue/data/trigger.h"
#include "catalogue/dictionary/campo.h"
#include "editviews/base/vcmapobjetoeditview.h"
#include "model/values/vcidentificadortotal.h"
#include "scripts/editoresscript.h"
#include "shell/mdi/vctabwidgetwidthmenucontext.h"
#include "shell/vcwaitcursor.h"
#include "vchistorial.h"
#include "vcsolucionabierta.h"
#include <QLayout>
#include <QStatusBar>
#include <QTimer>

VCVentanaEntorno::Pestana *VCVentanaEntorno::GetPestana(QWidget const *pVista)
{
    const auto it = std::find_if(m_aPestanas.begin(), m_aPestanas.end(), [pVista](Pestana const &p) { return p.pVista == pVista; });
    return pVista && it != m_aPestanas.end() ? &*it : nullptr;
}

QWidget *VCVentanaEntorno::GetVista(QObject const *pDe) const
{
    for (Pestana const &pestana : m_aPestanas) {
        if (pDe && pestana.pVista && (pestana.pObjeto == pDe || pestana.pDe == pDe))
            return pestana.pVista;
    }
    return nullptr;
}

VCMapObjetoEditView *VCVentanaEntorno::GetEditViewActual() const
{
    return qobject_cast<VCMapObjetoEditView *>(GetCurrentVistaMDI());
}

// --- Opening -------------------------------------------------------------------------------------------------------------

static QString GetTituloVista(VCMapObjeto const *pObjeto)
{
    const bool bTrigger = pObjeto->GetTipo() == EMITipoMapObjeto::Trigger;
    QString szTitulo = bTrigger ? GetDescripcionTipoTrigger(pObjeto) : pObjeto->GetIdentificador().GetTexto();
    if (pObjeto->GetObjetoPadre())
        szTitulo.prepend(pObjeto->GetObjetoPrincipal()->GetIdentificador().GetTexto() + QStringLiteral(" · "));
    return PuedeModificarse(pObjeto) ? szTitulo : Drafton::tr("%1 (solo lectura)").arg(szTitulo);
}

void VCVentanaEntorno::RotulaPestanas()
{
    for (Pestana const &pestana : qAsConst(m_aPestanas)) {
        const int nIndex = GetIndexOfVistaMDI(pestana.pVista);
        if (!pestana.pObjeto || nIndex < 0)
            continue;
        QString szDescriptor;
        pestana.pObjeto->GetFullDescriptor(szDescriptor);
        m_pTabMDI->setTabText(nIndex, GetTituloVista(pestana.pObjeto));
        m_pTabMDI->setTabToolTip(nIndex, GetNombreTipo(pestana.pObjeto->GetTipo()) + QLatin1String(": ") + szDescriptor);
    }
}

void VCVentanaEntorno::EnlazaEditView(VCMapObjetoEditView *pVista)
{
    pVista->SetSoloLectura(!PuedeModificarse(pVista->GetMapObjeto()));
    if (pVista->GetUndoStack())
        m_pHistorial->AddPila(pVista->GetUndoStack(), pVista->GetMapObjeto());
    connect(pVista, &VCMapObjetoEditView::onMapObjetoSelectChange, this, [this, pVista](VCMapObjeto *pObjeto) {
        Pestana *pPestana = GetPestana(pVista);
        if (!pPestana)
            return;
        pPestana->pElegido = pObjeto;
        if (pVista == GetCurrentVistaMDI())
            SetObjetoActual(pObjeto ? pObjeto : pVista->GetMapObjeto());
    });
    connect(pVista, &VCMapObjetoEditView::selectionChanged, this, &VCVentanaEntorno::ActualizaComandos);
    connect(pVista, &VCMapObjetoEditView::objetoPropiedades, this, &VCVentanaEntorno::AbreObjeto);
    // Notifies only after the change: the view has created the undo step, and others
    // create one only if notified before a change.
    connect(pVista, &VCMapObjetoEditView::addedSubObjetoVIP, this, [pVista](VCMapObjeto *pObjeto) {
        NotificaUpdate(pVista, eHintInsertado, pObjeto);
    });
}

QWidget *VCVentanaEntorno::CreaVista(VCMapObjeto *pObjeto)
{
    const auto fila = std::find_if(m_aVistas.cbegin(), m_aVistas.cend(), [pObjeto](VCFilaVista const &fila) {
        return fila.eTipo == pObjeto->GetTipo() && (!fila.Vale || fila.Vale(pObjeto));
    });
    if (fila == m_aVistas.cend())
        return nullptr;
    const VCWaitCursor espera;
    QWidget *pVista = fila->Crea(pObjeto, *this);
    m_aPestanas.append({pVista, pObjeto, nullptr, pObjeto->GetCaja(), nullptr});
    auto *pEditView = qobject_cast<VCMapObjetoEditView *>(pVista);
    if (pEditView)
        EnlazaEditView(pEditView);
    AddVistaMDI(pVista, GetIconoTipo(pObjeto->GetTipo()), GetTituloVista(pObjeto));
    if (pEditView) {                                     // gives the view its size first, or its docks stay too small
        m_pTabMDI->parentWidget()->layout()->activate();
        pEditView->OnViewCreated();
    }
    RotulaPestanas();
    return pVista;
}

VCMapObjeto *VCVentanaEntorno::BloqueaObjeto(VCMapObjeto *pObjeto)
{
    VCMapCaja *pCaja = GetCajaDe(pObjeto);
    if (!pCaja || !m_pSolucion->PideAcceso(pCaja))
        return nullptr;
    QString szSenda;
    GetEstibador()->ComponerIdObjetoConJerarquia(pObjeto, szSenda, false);
    if (!m_pSolucion->Bloquea(pCaja, false))
        Informa(VCSolucionAbierta::GetMotivoSoloLectura(pCaja));
    return VCSolucionAbierta::EsAccesible(pCaja) ? GetEstibador()->DescomponerIdObjetoConJerarquia(szSenda, pCaja) : nullptr;
}

QWidget *VCVentanaEntorno::AbreObjeto(VCMapObjeto *pObjeto)
{
    pObjeto = BloqueaObjeto(pObjeto);
    if (!pObjeto)
        return nullptr;
    VCMapObjeto *pEditado = pObjeto->GetFirstObjetoAscendienteEditableMDI();
    QWidget *pVista = GetVista(pEditado);
    if (!pVista)
        pVista = CreaVista(pEditado);
    if (pVista) {
        SetCurrentVistaMDI(pVista);
        pVista->setFocus();
    }
    if (auto *pEditView = qobject_cast<VCMapObjetoEditView *>(pVista); pEditView && pObjeto != pEditado)
        pEditView->SelectMapObjeto(pObjeto);
    SetObjetoActual(pObjeto);
    if (!pVista)
        pVista = AbreScriptDe(*this, pObjeto);
    if (!pVista)
        emit propiedadesPedidas();
    return pVista;
}

QWidget *VCVentanaEntorno::AbreVista(QObject *pDe, VCMapCaja *pCaja, QIcon const &icono, QString const &szTitulo,
                                     std::function<QWidget *()> const &crea)
{
    QWidget *pVista = GetVista(pDe);
    if (pVista) {
        SetCurrentVistaMDI(pVista);
        pVista->setFocus();
        return pVista;
    }
    pVista = crea();
    m_aPestanas.append({pVista, nullptr, pDe, pCaja, nullptr});
    connect(pDe, &QObject::destroyed, pVista, [this, pVista] { DeleteVistaMDI(GetIndexOfVistaMDI(pVista)); });
    AddVistaMDI(pVista, icono, szTitulo);
    return pVista;
}

// --- Changing and closing ------------------------------------------------------------------------------------------------

void VCVentanaEntorno::onChangedTabMDI(int nIndex)
{
    QWidget *pVista = GetVistaMDI(nIndex);
    m_pTabMDI->setVisible(pVista);
    if (Pestana const *pPestana = GetPestana(pVista); pPestana && pPestana->pObjeto)
        SetObjetoActual(pPestana->pElegido ? pPestana->pElegido : pPestana->pObjeto);
    emit vistaActualCambiada(pVista);
    ActualizaComandos();
}

bool VCVentanaEntorno::onPreCloseVistaMDI(int)
{
    TerminaEdicion();
    return TerminaDeTeclear(focusWidget());              // all other changes are already in the box
}

void VCVentanaEntorno::CierraVistas(std::function<bool(QWidget *)> const &sobra)
{
    for (int n = GetNumeroVistasMDI() - 1; n >= 0; n--) {
        if (sobra(GetVistaMDI(n)))
            DeleteVistaMDI(n);
    }
    const auto estaCerrada = [](Pestana const &pestana) { return !pestana.pVista; };
    m_aPestanas.erase(std::remove_if(m_aPestanas.begin(), m_aPestanas.end(), estaCerrada), m_aPestanas.end());
}

void VCVentanaEntorno::CierraPestanas(std::function<bool(Pestana const &)> const &sobra)
{
    CierraVistas([&](QWidget *pVista) { return GetPestana(pVista) && sobra(*GetPestana(pVista)); });
}

// True: the process is in JavaScript. It has a file instead of instructions, so the editor of instructions is of no use.
static bool EsProcesoSinInstrucciones(VCMapObjeto const *pObjeto)
{
    return pObjeto->GetTipo() == EMITipoMapObjeto::Proceso && !pObjeto->IsEnableAltaTipoSubObjeto(EMITipoMapObjeto::Instruccion)
        && pObjeto->GetNumeroObjetos(EMITipoMapObjeto::Instruccion) == 0;
}

// True: other boxes can refer to the object.
static bool SeNombraDesdeOtras(VCMapObjeto const *pObjeto)
{
    return !pObjeto->GetObjetoPadre() || pObjeto->GetTipo() == EMITipoMapObjeto::Campo || pObjeto->GetTipo() == EMITipoMapObjeto::Indice;
}

// True: the plural links must be updated. They depend on indexes with their parts, on fields that point to
// a master, and on the identifiers of tables.
static bool CambiaHistoricos(VCMapObjeto const *pObjeto, int nFila, EPropiedadComun eComun)
{
    switch (pObjeto ? pObjeto->GetTipo() : EMITipoMapObjeto::Ninguno) {
    case EMITipoMapObjeto::Campo: {                       // a new field may already have its index
        const bool bNuevo = nFila < 0 && eComun == VCMapObjeto::NingunaComun;
        return nFila == FilaCampo::TipoDeEnlace || nFila == FilaCampo::TablaEnlazada
            || (bNuevo && GetTipoCampoPuntero(pObjeto) == EMITipoCampoPuntero::Maestro);
    }
    case EMITipoMapObjeto::Tabla: return eComun == VCMapObjeto::Identificador;
    case EMITipoMapObjeto::Indice:
    case EMITipoMapObjeto::ParteIndice: return true;
    default: return false;
    }
}

// The window is notified before the views: it closes the views of objects that are about
// to be deleted while these still exist.
void VCVentanaEntorno::OnUpdateView(VCView *, int nHint, void *p1, void *p2, void *p3, void *, void *, void *)
{
    const auto quita = [this](std::function<bool(VCMapObjeto const *)> const &seVa) {
        CierraPestanas([&seVa](Pestana const &pestana) { return pestana.pObjeto && seVa(pestana.pObjeto); });
        if (m_pObjetoActual && seVa(m_pObjetoActual))
            SetObjetoActual(nullptr);
    };
    switch (nHint) {
    case eHintAntesModificar:
        if (GetComunAviso(p3) == VCMapObjeto::Identificador) {
            statusBar()->clearMessage();                 // it may still say that an identifier was refused
            if (SeNombraDesdeOtras(GetObjetoAviso(p1)))
                ReleeLoGuardadoPorOtros();               // so that references added by others are updated, too
        }
        break;
    case eHintAntesEliminar:
        if (VCMapObjeto const *p = GetObjetoAviso(p1);
            p && p->GetTipo() == EMITipoMapObjeto::Campo && GetTipoCampoPuntero(p) == EMITipoCampoPuntero::Maestro)
            m_pRelojHistoricos->start();
        quita([pBorrado = GetObjetoAviso(p1)](VCMapObjeto const *p) { return p == pBorrado || p->EsDescendienteDe(pBorrado); });
        break;
    case eHintAntesDeshacerProyecto:
        for (auto *pIds : {static_cast<QList<VCIdentificadorTotal> *>(p2), static_cast<QList<VCIdentificadorTotal> *>(p3)})
            quita([pIds](VCMapObjeto const *p) { return pIds && pIds->contains(GetIdTotal(p->GetObjetoPrincipal())); });
        break;
    case eHintDeshechoObjeto:
        CierraPestanas([](Pestana const &pestana) { return !pestana.pObjeto && !pestana.pDe; });
        if (!m_pObjetoActual)
            SetObjetoActual(GetObjetoAviso(p1));
        break;
    case eHintInsertado:
    case eHintEliminado:
    case eHintOrdenFisico:
        if (CambiaHistoricos(GetObjetoAviso(p1), -1, VCMapObjeto::NingunaComun))
            m_pRelojHistoricos->start();
        break;
    case eHintModificado:
        if (CambiaHistoricos(GetObjetoAviso(p1), GetFilaAviso(p2), GetComunAviso(p3)))
            m_pRelojHistoricos->start();
        if (GetComunAviso(p3) == VCMapObjeto::Identificador)
            RotulaPestanas();
        if (VCMapObjeto const *pCambiado = GetObjetoAviso(p1); GetVista(pCambiado) && EsProcesoSinInstrucciones(pCambiado)) {
            const VCObjetoVivo pActual = m_pObjetoActual;    // closing the tab makes the object of another one current
            CierraPestanas([pCambiado](Pestana const &pestana) { return pestana.pObjeto == pCambiado; });
            SetObjetoActual(pActual);
        }
        break;
    case eHintHistoricos:
        m_pRelojHistoricos->stop();
        break;
    }
    ActualizaComandos();
}
