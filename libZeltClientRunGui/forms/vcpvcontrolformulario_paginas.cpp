/*
 * Fills a form's controls with nested forms, called pages here, and with embedded views, and later
 * finds, activates, enables and reloads them. The functions that add a page get it from
 * CreaSubFormulario(), which checks its record and its visibility condition, and then hand it to
 * the Qt container. No separate list of pages is kept: GetPaginas() reads them back from the
 * container, so a page number is a position there and holds only while the container has nothing
 * but forms in it. Views marked for loading on first show wait in m_aPVCCargaPendiente until
 * showEvent() passes them to RecalculaControlPVC().
 */
#include "campotecleado.h"
#include "catalogue/forms/control.h"
#include "catalogue/genericos.h"
#include "catalogue/forms/subcontrol.h"
#include "design/vcmapformulariocontroles.h"
#include "forms/qml/vcpvcontrolformularioqml.h"
#include "forms/widgets/imagenawidget.h"
#include "forms/widgets/vscrollarea.h"
#include "formula/vccalculador.h"
#include "processes/vcgestorprocesadores.h"
#include "processes/vcmetralleta.h"
#include "processes/vcprocesadorfichaclient.h"
#include "processes/vcprocesadorlistaclient.h"
#include "processes/vcprocesadorsinorigenclient.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "controls/vcpvcontrollista.h"
#include "records/vcclientficha.h"
#include "vcpvcontrolformulario.h"
#include <QIcon>
#include <QScopeGuard>
#include <QScrollArea>
#include <QSplitter>
#include <QStackedWidget>
#include <QTabBar>
#include <QTabWidget>
#include <QToolBox>
#include <QToolButton>

using Formulario = VCPVControlFormulario;

// --- Pages -------------------------------------------------------------------------------------------------------------

Formulario *Formulario::CreaPagina(QWidget *pParent, VCMapObjeto const *pFormulario, VCProcesador *pProcesador, VCIdentificadorPrimario const &idSubcontrol)
{
    // The unique_ptr deletes the page if InitSubFormulario() fails, which also detaches it from
    // pParent. After release() the Qt parent owns it. The parent form and the identifier are set
    // first, so that they are already in place during initialization.
    auto pPagina = std::make_unique<Formulario>(pParent);
    pPagina->m_pPVCPadre = this;
    pPagina->m_idSubcontrol = idSubcontrol;
    return pPagina->InitSubFormulario(pFormulario, pProcesador) ? pPagina.release() : nullptr;
}

VCProcesadorDestroyer Formulario::CreaProcesadorDeExtension(VCClientFicha *pFicha) const
{
    // Null tells the callers to use the form's own processor: there is no extension record, or it
    // is the very record this form shows.
    if (!pFicha || pFicha == GetFicha())
        return nullptr;
    auto pProcesador = std::make_unique<VCProcesadorFichaClient>(pFicha);
    pProcesador->SetFichaDeTrabajo(pFicha);
    return pProcesador;
}

Formulario *Formulario::CreaSubFormulario(QWidget *pParent, VCMapObjeto const *pSubcontrol)
{
    VCMapObjeto const *pFormulario = GetMapObjetoFormularioSubcontrol(pSubcontrol);
    VCFormula const &visible = GetCondicionVisibleSubcontrol(pSubcontrol);
    VCMapObjeto const *pExtension = GetMapFichaExtensionSubcontrol(pSubcontrol);
    // Past the next check, a null pFicha means that the subcontrol names no extension table. One
    // that names a table but has no record gets no page.
    VCClientFicha *pFicha = pExtension ? GetFichaExtension(pExtension) : nullptr;
    if (!pFormulario || (pExtension && !pFicha))
        return nullptr;
    // The condition must be judged on the record that the page will show, which need not be the
    // record of this form.
    if (!visible.IsEmpty()) {
        VCIdentificadorRef tabla;
        const bool bDeOtraTabla = pFormulario->GetOrigen(tabla) == EMIOrigenDeDatos::Ficha && !m_pProcesador->EsTuTablaOrigen(tabla);
        // The record of the named extension comes first. Without one, a form based on another
        // table looks for the extension record of that table. If that gives null too, this form
        // evaluates the condition itself.
        VCClientFicha *pMostrada = !pFicha && bDeOtraTabla ? GetFichaExtensionParaTablaExtension(tabla) : pFicha;
        // A page whose condition fails isn't hidden but never created, so it takes no number. Of
        // three subcontrols with the second one false, the third becomes page 1, not 2. This is
        // why pages are looked up by identifier.
        if (pMostrada ? pMostrada->m_pCalculador->Calcular(visible).GetValor().IsZero() : !CumpleCondicion(visible))
            return nullptr;
    }
    // Held in a local variable because CreaPagina() gets only a raw pointer: the temporary
    // processor has to live until that call returns.
    const VCProcesadorDestroyer pDeExtension = CreaProcesadorDeExtension(pFicha);
    return CreaPagina(pParent, pFormulario, pDeExtension ? pDeExtension.get() : m_pProcesador.get(), pSubcontrol->GetIdentificador());
}

Formulario *Formulario::CreaFormularioScrollArea(QWidget *pParent, VCMapObjeto const *pControl)
{
    // Here the form comes from the command of the control itself, as a scroll area has no
    // subcontrols. The page therefore carries the control's identifier. A command that opens
    // another type of object gives null.
    VCMapObjeto const *pFormulario = GetMapObjetoComandoControl(pControl);
    return pFormulario && pFormulario->GetTipo() == EMITipoMapObjeto::Formulario
        ? CreaPagina(pParent, pFormulario, m_pProcesador.get(), pControl->GetIdentificador()) : nullptr;
}

Formulario *Formulario::CreaFormularioHijo(QWidget *pParent, VCMapObjeto const *pFormulario)
{
    // The page gets an empty identifier, since no subcontrol describes it.
    Formulario *pPagina = CreaPagina(pParent, pFormulario, m_pProcesador.get(), VCIdentificadorPrimario());
    if (pPagina)
        pPagina->FichaToControles(-1);                    // the parent form already shows its record
    return pPagina;
}

int Formulario::AddSubFormularioTab(QTabWidget *pTabs, VCMapObjeto const *pSubcontrol, bool &bPrimero)
{
    // A result of -1 means that no page was made, and the tab widget is left as it was.
    Formulario *pPagina = CreaSubFormulario(pTabs, pSubcontrol);
    if (!pPagina)
        return -1;
    VCImagen const *pImagen = GetImagenIconoSubcontrol(pSubcontrol);
    // The flag is cleared only when there is an image, so a first tab without icon leaves the
    // choice to the second. The caller has to pass the same variable, initially true, for all tabs
    // of one widget.
    if (pImagen && std::exchange(bPrimero, false)) {      // the first icon sets the size for all
        QSize size = pTabs->iconSize();
        VCMapFormularioControles().CalculaSizeIconoControl(pTabs, &pImagen->GetImage(), GetSizeIconoSubcontrol(pSubcontrol), size);
        pTabs->setIconSize(size);
    }
    pPagina->setFrameShape(QFrame::NoFrame);
    const int nPagina = pTabs->addTab(pPagina, IconoDe(pImagen), pSubcontrol->GetNombre());
    const bool bAlta = estaActivoFlagsTablasExtensionSubcontrol(pSubcontrol, 0);
    const bool bBaja = estaActivoFlagsTablasExtensionSubcontrol(pSubcontrol, 1);
    // Only a page of an extension table gets the button, and only if its subcontrol sets flag 0
    // (bAlta) or flag 1 (bBaja).
    if (pPagina->EsDeTablaExtension() && (bAlta || bBaja)) {
        auto *pBoton = new QToolButton(pTabs);            // EnDisabledSubFormulariosTablasExtension() sets its action
        pBoton->setToolButtonStyle(Qt::ToolButtonIconOnly);
        pBoton->setAutoRaise(true);
        // The button carries its settings as dynamic properties. They are found by name, so a
        // property renamed here must be renamed where it is read.
        pBoton->setProperty("bAlta", bAlta);
        pBoton->setProperty("bBaja", bBaja);
        QIcon alta, baja;                                 // null: the actions' default icons
        GetIconoAltaSubControl(pSubcontrol, alta);
        GetIconoBajaSubControl(pSubcontrol, baja);
        pBoton->setProperty("iconoAlta", alta);
        pBoton->setProperty("iconoBaja", baja);
        pTabs->tabBar()->setTabButton(nPagina, QTabBar::RightSide, pBoton);
    }
    return nPagina;
}

int Formulario::AddSubFormularioToolBox(QToolBox *pCaja, VCMapObjeto const *pSubcontrol)
{
    Formulario *pPagina = CreaSubFormulario(pCaja, pSubcontrol);
    return pPagina ? pCaja->addItem(pPagina, IconoDe(GetImagenIconoSubcontrol(pSubcontrol)), pSubcontrol->GetNombre()) : -1;
}

int Formulario::AddSubFormularioStacked(QStackedWidget *pPila, VCMapObjeto const *pSubcontrol)
{
    Formulario *pPagina = CreaSubFormulario(pPila, pSubcontrol);
    if (!pPagina)
        return -1;
    pPagina->setFrameShape(QFrame::NoFrame);
    return pPila->addWidget(pPagina);
}

int Formulario::AddSubFormularioSplitter(QSplitter *pSplitter, VCMapObjeto const *pSubcontrol)
{
    Formulario *pPagina = CreaSubFormulario(pSplitter, pSubcontrol);
    if (!pPagina)
        return -1;
    // Along the splitter's direction the page drops any explicit minimum and takes spare room.
    // Across it, its size hint is the lower limit.
    if (pSplitter->orientation() == Qt::Horizontal) {
        pPagina->setMinimumWidth(0);
        pPagina->setSizePolicy(QSizePolicy::Expanding, QSizePolicy::Minimum);
    } else {
        pPagina->setMinimumHeight(0);
        pPagina->setSizePolicy(QSizePolicy::Minimum, QSizePolicy::Expanding);
    }
    pSplitter->addWidget(pPagina);
    // QSplitter::addWidget() returns nothing but appends at the end, so the last position is the
    // new page's: with two panes already there, it is 2.
    return pSplitter->count() - 1;
}

Formulario *Formulario::SetFormularioScrollArea(VScrollArea *pArea, VCMapObjeto const *pControl)
{
    Formulario *pPagina = CreaFormularioScrollArea(pArea, pControl);
    if (pPagina) {
        // Done only with a page, because setWidget() deletes the widget that the area had before.
        // The area then owns the new one.
        pPagina->setFrameShape(QFrame::NoFrame);
        pArea->setWidget(pPagina);
    }
    return pPagina;
}

template <typename Contenedor> static bool AnadePaginas(QWidget *pWidget, QList<Formulario *> &paginas)
{
    // The result tells whether the widget is of this class, not whether it has pages. An empty tab
    // widget gives true, which ends the search in GetPaginas().
    auto *pContenedor = qobject_cast<Contenedor *>(pWidget);
    for (int i = 0; pContenedor && i < pContenedor->count(); i++)
        if (auto *pPagina = qobject_cast<Formulario *>(pContenedor->widget(i)))
            paginas.append(pPagina);
    return pContenedor;
}

QList<Formulario *> Formulario::GetPaginas(QWidget *pContenedor)
{
    QList<Formulario *> paginas;
    // A scroll area has one widget and no count(), so it can't go through AnadePaginas(). A null
    // container fails every cast and gives an empty list.
    if (auto *pArea = qobject_cast<QScrollArea *>(pContenedor)) {
        if (auto *pPagina = qobject_cast<Formulario *>(pArea->widget()))
            paginas.append(pPagina);
    } else if (!AnadePaginas<QTabWidget>(pContenedor, paginas) && !AnadePaginas<QToolBox>(pContenedor, paginas)
               && !AnadePaginas<QStackedWidget>(pContenedor, paginas)) {
        AnadePaginas<QSplitter>(pContenedor, paginas);
    }
    return paginas;
}

Formulario *Formulario::GetSubFormulario(int nControl, int nPagina) const
{
    // value() gives null for a number out of range, so the -1 of LocalizaSubFormulario() can be
    // passed on unchecked. The page of a scroll area is left to GetFormularioScrollArea().
    return qobject_cast<QScrollArea *>(GetWidgetControl(nControl)) ? nullptr : GetPaginas(nControl).value(nPagina);
}

Formulario *Formulario::GetSubFormulario(VCIdentificadorPrimario const &idControl, VCIdentificadorPrimario const &idSubcontrol) const
{
    const int nControl = LocalizaControl(idControl);
    return GetSubFormulario(nControl, LocalizaSubFormulario(nControl, idSubcontrol));
}

Formulario *Formulario::GetFormularioScrollArea(int nControl) const
{
    return qobject_cast<QScrollArea *>(GetWidgetControl(nControl)) ? GetPaginas(nControl).value(0) : nullptr;
}

Formulario *Formulario::GetFormularioScrollArea(VCIdentificadorPrimario const &idControl) const
{
    return GetFormularioScrollArea(LocalizaControl(idControl));
}

int Formulario::LocalizaSubFormulario(int nControl, VCIdentificadorPrimario const &idSubcontrol) const
{
    const QList<Formulario *> paginas = GetPaginas(nControl);
    // The first page with the identifier wins. A subcontrol whose page wasn't created gives -1.
    const auto it = std::find_if(paginas.begin(), paginas.end(), [&](Formulario const *p) { return p->m_idSubcontrol == idSubcontrol; });
    return it == paginas.end() ? -1 : int(it - paginas.begin());
}

// Calls visita with the container, if it is of a class that shows one page at a time.
template <typename Visita> static void VisitaContenedor(QWidget *pWidget, Visita visita)
{
    // These classes have no common base with setCurrentIndex() and currentWidget(), so visita must
    // be a generic lambda, compiled once for each. For a splitter, a scroll area or null it isn't
    // called.
    if (auto *pTabs = qobject_cast<QTabWidget *>(pWidget))
        visita(pTabs);
    else if (auto *pCaja = qobject_cast<QToolBox *>(pWidget))
        visita(pCaja);
    else if (auto *pPila = qobject_cast<QStackedWidget *>(pWidget))
        visita(pPila);
}

void Formulario::ActivateSubFormulario(int nControl, int nPagina)
{
    // For a page that doesn't exist, the current one stays in front.
    if (nPagina >= 0)
        VisitaContenedor(GetWidgetControl(nControl), [nPagina](auto *pContenedor) { pContenedor->setCurrentIndex(nPagina); });
}

void Formulario::ActivateSubFormulario(VCIdentificadorPrimario const &idControl, VCIdentificadorPrimario const &idSubcontrol)
{
    const int nControl = LocalizaControl(idControl);
    ActivateSubFormulario(nControl, LocalizaSubFormulario(nControl, idSubcontrol));
}

bool Formulario::IsActivatedSubFormulario(VCIdentificadorPrimario const &idControl, VCIdentificadorPrimario const &idSubcontrol) const
{
    QWidget const *pPagina = GetSubFormulario(idControl, idSubcontrol);
    bool bActual = false;
    // Without the test of pPagina, a missing page in an empty container would count as active,
    // because both pointers are null.
    VisitaContenedor(GetControl(idControl), [&](auto *pContenedor) { bActual = pPagina && pContenedor->currentWidget() == pPagina; });
    return bActual;
}

void Formulario::SetEnabledSubFormulario(VCIdentificadorPrimario const &idControl, VCIdentificadorPrimario const &idSubcontrol, bool bActivo)
{
    // Qt ignores the number -1, so nothing happens for a page that wasn't created. Stacks and
    // splitters can't enable single pages and are left alone.
    const int nPagina = LocalizaSubFormulario(LocalizaControl(idControl), idSubcontrol);
    if (auto *pTabs = qobject_cast<QTabWidget *>(GetControl(idControl)))
        pTabs->setTabEnabled(nPagina, bActivo);
    else if (auto *pCaja = qobject_cast<QToolBox *>(GetControl(idControl)))
        pCaja->setItemEnabled(nPagina, bActivo);
}

bool Formulario::IsEnabledSubFormulario(VCIdentificadorPrimario const &idControl, VCIdentificadorPrimario const &idSubcontrol) const
{
    const int nPagina = LocalizaSubFormulario(LocalizaControl(idControl), idSubcontrol);
    if (auto *pTabs = qobject_cast<QTabWidget *>(GetControl(idControl)))
        return pTabs->isTabEnabled(nPagina);
    if (auto *pCaja = qobject_cast<QToolBox *>(GetControl(idControl)))
        return nPagina >= 0 && pCaja->isItemEnabled(nPagina);
    // In a stack, the page counts as enabled while it is the current one. For a splitter the
    // result is false.
    return IsActivatedSubFormulario(idControl, idSubcontrol);
}

// --- Embedded views ----------------------------------------------------------------------------------------------------

VCPVControl *Formulario::CreaControlPVC(VCMapObjeto const *pControl)
{
    // There are three ways to get the view, tried in this order: a single form placed here as a
    // page, the result of running the objects now, or an empty view that gets its data later.
    QList<VCIdentificadorTotal> ids;
    GetIdObjetosControl(pControl, ids);
    const VCProcesadorDestroyer pDeExtension = CreaProcesadorDeExtension(GetFichaDelControl(pControl));
    VCProcesador *pOrigen = pDeExtension ? pDeExtension.get() : m_pProcesador.get();
    // A single form shares the record of this form. Without a record it is created like any other view.
    VCMapObjeto const *pUnico = ids.size() == 1 && pOrigen->GetFicha() ? ids.first().GetMapObjeto() : nullptr;
    if (pUnico && pUnico->GetTipo() == EMITipoMapObjeto::Formulario) {
        auto pPagina = std::make_unique<Formulario>(this);
        pPagina->m_pPVCPadre = this;
        return pPagina->InitSubFormulario(pUnico, pOrigen) || pPagina->EstaDentroDeSiMismo() ? pPagina.release() : nullptr;
    }
    if (pUnico && pUnico->GetTipo() == EMITipoMapObjeto::FormularioQML) {
        auto pPagina = std::make_unique<VCPVControlFormularioQML>(this);
        pPagina->m_pPVCPadre = this;
        return pPagina->InitSubFormulario(pUnico, pOrigen) ? pPagina.release() : nullptr;
    }

    VCMainSucursalRun *pSucursal = ProcesadorClient_GetSucursal(m_pProcesador.get());
    const EMIModoCargaControl eModo = GetModoCargaControl(pControl);
    if (eModo == EMIModoCargaControl::AlInicializar) {
        // The objects run at once, and the view they produce is captured for this control.
        VCMetralletaPegaControles metralleta(this, pSucursal);
        metralleta.DispararObjetos(ids, pOrigen);
        return metralleta.CapturarControl();
    }
    // Creates an empty view. Its data is loaded later, for example by showEvent().
    VCMapObjeto const *pFinal = GetMapObjetoPVCFinalControl(pControl);
    // A form that embedded itself would create its own copy again and again, so its main object is
    // refused.
    if (!pFinal || pFinal == GetObjetoMain())
        return nullptr;
    VCIdentificadorRef tabla;
    VCProcesador *pProcesador = nullptr;
    // The processor must suit the origin of the object, and InitObjetoMain() must come before the
    // view is created from it. The pointer starts as null and is used right after the switch, so a
    // new origin needs its own case.
    switch (pFinal->GetOrigen(tabla)) {
    case EMIOrigenDeDatos::Ninguno: pProcesador = new VCProcesadorSinOrigenClient(pSucursal, pFinal); break;
    case EMIOrigenDeDatos::Ficha: pProcesador = new VCProcesadorFichaClient(pSucursal, tabla); break;
    case EMIOrigenDeDatos::Lista: pProcesador = new VCProcesadorListaClient(pSucursal, tabla); break;
    }
    pProcesador->InitObjetoMain(pFinal);
    VCPVControl *pVista = CrearPVCHijo(pProcesador, false);
    // Only views to be loaded once are noted down. Those that reload whenever they are shown are
    // recognized by their mode in showEvent().
    if (pVista && eModo == EMIModoCargaControl::AlMostrarLaPrimeraVez)
        m_aPVCCargaPendiente.append(pVista);
    return pVista;
}

void Formulario::RecalculaControlPVC(int nControl)
{
    // Ending the edit or running the objects can destroy the view, so the pointer is guarded and
    // tested again after each of these steps.
    const QPointer<VCPVControl> pVista(GetControlPVC(nControl));
    if (!pVista || pVista->TerminaEdicion(eFilas) == eSigue || !pVista)                  // the new list must contain the edited row
        return;
    QList<VCIdentificadorTotal> ids;
    GetIdObjetosControl(GetMapControl(nControl), ids);
    VCMetralletaPegaControles metralleta(this, ProcesadorClient_GetSucursal(m_pProcesador.get()));
    const VCProcesadorDestroyer pDeExtension = CreaProcesadorDeExtension(GetFichaDelControl(nControl));
    // Runs the same objects as at creation but keeps only the resulting processor, whose data goes
    // into the existing view.
    const VCProcesadorDestroyer pResultado(metralleta.DispararObjetosSinWidgets(ids, pDeExtension ? pDeExtension.get() : m_pProcesador.get()));
    if (!pVista)
        return;
    auto *pFormulario = qobject_cast<VCPVControlFicha *>(pVista);
    auto const *pPagina = qobject_cast<Formulario *>(pVista);
    auto *pLista = qobject_cast<VCPVControlLista *>(pVista);
    auto *pListaNueva = qobject_cast<VCProcesadorLista *>(pResultado.get());
    // A record goes only to a view that shows a record, and a list only to a list. Without a
    // record in the result, the form is set to 0. Pages that are subforms are left out.
    if (pFormulario && !(pPagina && pPagina->EsSubformulario()) && pResultado && !pListaNueva)
        pFormulario->SetDir(pResultado->GetFicha() ? static_cast<VCClientFicha *>(pResultado->GetFicha())->GetDir() : 0);
    else if (pLista && pListaNueva)
        pLista->SetTabladir(pListaNueva->CapturaTabladir());
    // Tested once more because setting the new data may also have destroyed the view.
    if (pVista)
        pVista->ResetInterfaz();
}

void Formulario::RecalculaControlPVC(VCIdentificadorPrimario const &idControl) { RecalculaControlPVC(LocalizaControl(idControl)); }
void Formulario::RecalculaControlPVC(VCPVControl const *pPVC) { RecalculaControlPVC(GetControlNumber(pPVC)); }

void Formulario::RecalculaControlPVC(QString const &szIDCompuesto)
{
    VCIdentificadorPrimario idControl;
    // The compound identifier may lead to another form than this one. The call also fills in
    // idControl, which is a control of the form found.
    if (auto *pFormulario = qobject_cast<Formulario *>(ResolverIdCompuestoControl(szIDCompuesto, idControl)))
        pFormulario->RecalculaControlPVC(idControl);
}

void Formulario::showEvent(QShowEvent *pEvento)
{
    // Loading a view can destroy this form, so the loop checks este before it touches a member.
    const QPointer<Formulario> este(this);
    // Counts as a running handler, so that the processes that load the views don't handle
    // events: showEvent() isn't finished.
    GetGestorProcesadores()->m_nEventosSlot++;
    // The lambda captures nothing of the form, so the counter goes down even if the form no longer
    // exists.
    const auto fin = qScopeGuard([] { GetGestorProcesadores()->m_nEventosSlot--; });
    for (int i = 0; este && i < m_aControles.size(); i++) {
        VCPVControl *pVista = GetControlPVC(i);
        // removeAll() returns how many entries it removed, so it tests and clears the mark in one
        // step, before loading. A view to be loaded once gives 1 on the first show and 0 on the
        // next, when only the mode can cause a reload.
        if (pVista && (m_aPVCCargaPendiente.removeAll(pVista) || GetModoCargaControl(GetMapControl(i)) == EMIModoCargaControl::SiempreQueSeMuestra))
            RecalculaControlPVC(i);
    }
    if (este)
        VCPVControl::showEvent(pEvento);
}

// A disabled page discards invalid texts in its fields, like disabled controls.
void Formulario::changeEvent(QEvent *pEvento)
{
    // Qt sets WA_ForceDisabled on a widget disabled in its own right, not on one that is disabled
    // through its parent. In the latter case the typed texts stay.
    if (pEvento->type() == QEvent::EnabledChange && testAttribute(Qt::WA_ForceDisabled))
        OlvidaLoTecleadoEn(this);
    VCPVControl::changeEvent(pEvento);
}

VCPVControl *Formulario::BuscarPVCListaHijo(VCMapObjeto const *pTabla)
{
    const VCIdentificadorRef tabla = pTabla->GetFullID();
    // The form's own lists are all checked before any nested one, so a direct list wins even if it
    // belongs to a later control.
    for (int i = 0; i < m_aControles.size(); i++) {
        VCPVControl *pVista = GetControlPVC(i);
        if (pVista && pVista->EsTipoLista() && pVista->GetProcesadorInterno() && pVista->GetProcesadorInterno()->EsTuTablaOrigen(tabla))
            return pVista;
    }
    for (int i = 0; i < m_aControles.size(); i++) {
        VCPVControl *pVista = GetControlPVC(i), *pHallada = pVista ? pVista->BuscarPVCListaHijo(pTabla) : nullptr;
        for (Formulario *pPagina : GetPaginas(i))
            if (!pHallada && (pPagina->isVisibleTo(this) || qobject_cast<QSplitter *>(m_aControles[i])))
                pHallada = pPagina->BuscarPVCListaHijo(pTabla);
        if (pHallada)
            return pHallada;
    }
    return nullptr;
}

// --- What has the focus ------------------------------------------------------------------------------------------------

VCPVControl *Formulario::GetPVCHijoActivo() const
{
    // Climbs from the focused widget, so the innermost view is found first. If the focus is in a
    // plain field of this form or its pages, the result is null.
    for (QWidget *p = focusWidget(); p && p != this; p = p->parentWidget()) {
        auto *pVista = qobject_cast<VCPVControl *>(p);
        if (pVista && !qobject_cast<Formulario *>(pVista))
            return pVista;                                // pages don't count as views
    }
    return nullptr;
}

// Returns the processor of the page or view that has the focus: a page may show another record than this form.
VCProcesador *Formulario::GetProcesadorActivo()
{
    for (QWidget *p = focusWidget(); p && p != this; p = p->parentWidget()) {
        auto *pVista = qobject_cast<VCPVControl *>(p);
        auto const *pPagina = qobject_cast<Formulario *>(p);
        // A page without a record is passed over, and the climb goes on to what contains it. The
        // view found is asked in turn, as the focus may lie deeper in one of its own pages.
        if (pVista && (!pPagina || pPagina->GetFicha()))
            return pVista->GetProcesadorActivo();
    }
    return m_pProcesador.get();
}
