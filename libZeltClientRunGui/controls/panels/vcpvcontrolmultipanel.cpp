#include "vcpvcontrolmultipanel.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/tabla.h"
#include "catalogue/forms/formulario.h"
#include "catalogue/genericos.h"
#include "catalogue/views/multipanel.h"
#include "editviews/grid/vcmaprejillatableview.h"
#include "formula/vcformula.h"
#include "forms/vcpvcontrolformulario.h"
#include "records/vcficha.h"
#include "model/values/vccolor.h"
#include "model/values/vcimagen.h"
#include "model/vcmapobjeto.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "processes/vcprocesadorlistaclient.h"
#include "services/dialogs/vcprogressmodaldialog.h"
#include "shell/vcwaitcursor.h"
#include "vcgraphicsview.h"
#include "vcmpidialog.h"
#include <QCloseEvent>
#include <QGraphicsScene>
#include <QGraphicsView>
#include <QStyle>
#include <cmath>

VCPVControlMultiPanel::VCPVControlMultiPanel(QWidget *pParent)
    : VCPVControlLista(DataViewMultiPanel, pParent)
    , m_pVista(new QGraphicsView(this))
{
}

VCPVControlMultiPanel::~VCPVControlMultiPanel()
{
    m_pVista->removeEventFilter(this);
    m_pVista->viewport()->removeEventFilter(this);
    LimpiarEscena();
    for (VCGraphicsView *pVentana : qAsConst(m_retiradas))
        delete pVentana;
}

bool VCPVControlMultiPanel::Init(VCProcesadorListaClient *pProcesador)
{
    m_pProcesador.reset(pProcesador);
    VCMapObjeto const *pObjeto = pProcesador->m_pMOMain;
    const bool bSinFin = GetModoMultipanel(pObjeto) == EMIModoMultipanel::Multipartir && EstaDentroDe(pObjeto);
    if (bSinFin || !EmpiezaInit())
        return false;
    CreateToolBarMutipanel();
    PonToolbarDeObjeto(GetToolbarMultipanel(pObjeto), GetPosicionToolbarMultipanel(pObjeto));
    m_pEscena = new QGraphicsScene(this);
    VCImagen const *pFondo = GetImagenFondoMultipanel(pObjeto);
    m_pEscena->setBackgroundBrush(pFondo ? QBrush(pFondo->GetImage()) : QBrush(GetColorFondoMultipanel(pObjeto).getColor(QPalette::Active)));
    InitEscena();
    PreparaVista();
    TerminaInit(0);
    return true;
}

VCProcesador *VCPVControlMultiPanel::GetProcesadorInterno() { return m_pProcesador.get(); }
QWidget *VCPVControlMultiPanel::GetWidgetMain() { return m_pVista; }

void VCPVControlMultiPanel::ResetModel()
{
    if (!m_pEscena)
        return;
    LimpiarEscena();
    InitEscena();
    onLupaAuto();
}

void VCPVControlMultiPanel::Refrescar()
{
    const QPointer<VCPVControl> este(this);
    for (int i = 0; este && i < m_paneles.size(); i++)
        GetPVCPanel(i)->Refrescar();
    if (este)
        PonTitulos();
}

void VCPVControlMultiPanel::RefrescarVariableGlobal(VCIdentificadorPrimario const &id)
{
    const QPointer<VCPVControl> este(this);
    for (int i = 0; este && i < m_paneles.size(); i++)
        GetPVCPanel(i)->RefrescarVariableGlobal(id);
}

// --- Creating the panels -----------------------------------------------------------------------------------------------

void VCPVControlMultiPanel::LimpiarEscena()
{
    m_nEscenas++;
    m_pActiva = nullptr;
    m_retiradas.removeAll(nullptr);
    for (VCPanel const &panel : std::exchange(m_paneles, {})) {
        if (auto *pFormulario = qobject_cast<VCPVControlFicha *>(panel.pControl))
            pFormulario->SueltaFicha();                   // unlocks the record: the next panel may need it
        panel.pControl->stopTimer();
        panel.pVentana->disconnect(this);
        panel.pVentana->hide();                           // otherwise the scene would activate the next one
        m_pEscena->removeItem(panel.pVentana);
        panel.pVentana->deleteLater();
        m_retiradas.append(panel.pVentana);
    }
}

void VCPVControlMultiPanel::InitEscena()
{
    VCMapObjeto const *pObjetoPanel = GetIdObjetoMultipanel(GetObjetoMain()).GetMapObjeto();
    if (!pObjetoPanel)
        return;
    const VCWaitCursor espera;
    if (GetModoMultipanel(GetObjetoMain()) == EMIModoMultipanel::Normal)
        CreaPanelesDeFichas(pObjetoPanel);
    else if (GetModoMultipanel(GetObjetoMain()) == EMIModoMultipanel::Multipartir)
        CreaPanelesDePartes(pObjetoPanel);
    ColocaPaneles();
}

// Uses the formula of the map object; without one, about as many columns as rows.
int VCPVControlMultiPanel::GetColumnas(int nPaneles)
{
    VCMapObjeto const *pObjeto = GetObjetoMain();
    const int nColumnas = TieneFormulaColumnasMultipanel(pObjeto)
        ? m_pProcesador->CalcularFormula(GetFormulaColumnasMultipanel(pObjeto)).GetValor().toInt32() : 0;
    return nColumnas > 0 ? nColumnas : nPaneles < 4 ? qMax(1, nPaneles) : int(std::sqrt(nPaneles));
}

QString VCPVControlMultiPanel::GetTituloDeFicha(unsigned int nDir)
{
    if (!m_pProcesador->LeerFicha(nDir))
        return QString();
    QString szNombre;
    m_pProcesador->GetFicha()->m_pRegistro->GetCampoNombre(szNombre);
    return QStringLiteral("%1: %2").arg(GetNombreSingularTabla(GetMapTabla()).GetCurrentString(true), szNombre);
}

void VCPVControlMultiPanel::PonTitulos()
{
    for (VCPanel const &panel : qAsConst(m_paneles)) {
        const QString szTitulo = panel.nDir ? GetTituloDeFicha(panel.nDir) : QString();
        if (!szTitulo.isEmpty())
            panel.pVentana->setWindowTitle(szTitulo);
    }
}

// CreaPanelesDeFichas() and CreaPanelesDePartes() stop if a process or a handler has
// meanwhile caused the panels to be built again.
void VCPVControlMultiPanel::CreaPanelesDeFichas(VCMapObjeto const *pObjetoPanel)
{
    VCMapObjeto const *pProceso = GetEstibador()->GetObjeto(EMITipoMapObjeto::Proceso, GetProcesoMultipanel(GetObjetoMain()));
    const int nColumnas = GetColumnas(listSize());
    const unsigned int nEscena = m_nEscenas;
    unsigned int nLeidas = 0;
    VCProgressModalDialog progreso(tr("Creando paneles..."), tr("Cancelar"), listSize(), window());
    for (int i = 0; pProceso && i < listSize() && nEscena == m_nEscenas && !progreso.wasCanceled(); i++) {
        progreso.setValue(i);
        if (unsigned(i) >= nLeidas)
            nLeidas = m_pProcesador->OptimizaLecturas(unsigned(i));
        const unsigned int nDir = m_pProcesador->GetTabladir().GetDir(unsigned(i));
        const QString szTitulo = GetTituloDeFicha(nDir);
        if (szTitulo.isEmpty())
            continue;
        VCProcesadorDestroyer pSalida = EjecutaConFicha(*m_pProcesador, nDir, pProceso);
        if (!pSalida || nEscena != m_nEscenas)
            continue;
        pSalida->InitObjetoMain(pObjetoPanel);
        CreaView(szTitulo, pSalida.release(), i / nColumnas, i % nColumnas, nDir);
    }
}

void VCPVControlMultiPanel::CreaPanelesDePartes(VCMapObjeto const *pObjetoPanel)
{
    std::unique_ptr<VCProcesadorListaClient> pTodas(static_cast<VCProcesadorListaClient *>(m_pProcesador->DuplicarProcesador()));
    pTodas->InitObjetoMain(pObjetoPanel);
    if (!TieneFormulaCampoMultipanel(GetObjetoMain())) {
        CreaView(QString(), pTodas.release(), 0, 0);
        return;
    }
    QList<VCTabladir *> partes;
    QList<VCDato> valores;
    pTodas->MultiPartir(GetFormulaCampoMultipanel(GetObjetoMain()).GetTextoCompacto().mid(1), partes, valores);
    const int nColumnas = GetColumnas(partes.size());
    const unsigned int nEscena = m_nEscenas;
    for (int i = 0; i < partes.size() && nEscena == m_nEscenas; i++) {
        auto *pParte = new VCProcesadorListaClient(*pTodas);
        pParte->InitObjetoMain(pObjetoPanel);
        pParte->SetTabladir(new VCTabladir(*partes.at(i)));
        CreaView(valores.at(i).GetTexto(), pParte, i / nColumnas, i % nColumnas);
    }
    qDeleteAll(partes);
}

void VCPVControlMultiPanel::CreaView(QString const &szTitulo, VCProcesador *pProcesador, int nFila, int nColumna, unsigned int nDir)
{
    VCMapObjeto const *pObjeto = pProcesador->m_pMOMain;
    VCPVControl *pControl = CrearPVCHijo(pProcesador, false);
    if (!pControl)
        return;
    pControl->m_bDialogosSobreVentana = true;
    QString szIcono;
    pObjeto->GetMapInfoMimeSourceIcos(szIcono, 0);
    auto *pDialogo = new VCMPIDialog(pControl);
    pDialogo->setWindowIcon(QIcon(szIcono));
    pDialogo->setWindowTitle(szTitulo);
    if (auto *pFormulario = qobject_cast<VCPVControlFormulario *>(pControl))             // for when the panel gets the focus
        pFormulario->setFocusToFirst();
    else
        pControl->setFocus();
    auto *pVentana = new VCGraphicsView(pDialogo->windowIcon(), nullptr, Qt::Window | Qt::WindowTitleHint | Qt::CustomizeWindowHint);
    pVentana->setWidget(pDialogo);
    if (m_sizeItem.height() <= 0) {
        m_sizeItem = pVentana->size().expandedTo(pControl->sizeHint());
        if (auto const *pColumnas = qobject_cast<VCMapRejillaTableView *>(pControl->GetWidgetMain()))
            m_sizeItem.setWidth(pColumnas->CalculaAnchoOriginalMap() + 2 * style()->pixelMetric(QStyle::PM_ScrollBarExtent));
        if (pControl->EsTipoLista() && pObjeto->GetTipo() != EMITipoMapObjeto::BlocFormularios)
            m_sizeItem.setHeight(GetAltoItemMultipanel(GetObjetoMain()));
    }
    pVentana->setZValue(-1);
    pVentana->setCacheMode(QGraphicsItem::DeviceCoordinateCache);
    connect(pVentana, &VCGraphicsView::activado, this, &VCPVControlMultiPanel::onItemActivado);
    connect(pDialogo, &VCMPIDialog::escapado, this, &VCPVControlMultiPanel::DejaPaneles);
    if (auto *pFicha = qobject_cast<VCPVControlFicha *>(pControl))
        connect(pFicha, &VCPVControlFicha::signalAceptado, this, &VCPVControlMultiPanel::PonTitulos);
    m_paneles.append({pControl, pVentana, nFila, nColumna, nDir});
    m_pEscena->addItem(pVentana);
}

// --- The active panel --------------------------------------------------------------------------------------------------

unsigned int VCPVControlMultiPanel::LocalizarPVCPanel(VCPVControl const *pControl) const
{
    const auto it = std::find_if(m_paneles.begin(), m_paneles.end(), [pControl](VCPanel const &p) { return p.pControl == pControl; });
    return it == m_paneles.end() ? SinPosicion : unsigned(it - m_paneles.begin());
}

int VCPVControlMultiPanel::GetPanelActivo() const
{
    return m_pActiva ? int(LocalizarPVCPanel(static_cast<VCMPIDialog *>(m_pActiva->widget())->GetPVC())) : -1;
}

// Searches for the record, because records that can't be read have no panel.
unsigned int VCPVControlMultiPanel::GetPundirDePanel(int nPanel) const
{
    if (nPanel < 0 || nPanel >= m_paneles.size())
        return SinPosicion;
    const unsigned int nDir = m_paneles.at(nPanel).nDir;
    return nDir ? m_pProcesador->GetPropietario()->m_pTabladir->LocalizarDir(nDir) : unsigned(nPanel);
}

unsigned int VCPVControlMultiPanel::GetCurrentPundir() const { return GetPundirDePanel(GetPanelActivo()); }

void VCPVControlMultiPanel::SetCurrentPundir(unsigned int nPosicion)
{
    int nPanel = m_paneles.size() - 1;
    while (nPanel >= 0 && GetPundirDePanel(nPanel) != nPosicion)
        nPanel--;
    if (nPosicion != SinPosicion)
        ActivaPanel(nPanel);
}

void VCPVControlMultiPanel::ActivaPanel(int nPanel)
{
    if (!m_pEscena)
        return;
    m_pActiva = GetVentanaPanel(nPanel);
    m_pEscena->setActiveWindow(m_pActiva);
    AnotaActual();
}

void VCPVControlMultiPanel::onItemActivado()
{
    m_pActiva = qobject_cast<VCGraphicsView *>(sender());
    AnotaActual();
}

// Makes the record of the active panel the current one of the list.
void VCPVControlMultiPanel::AnotaActual()
{
    const int nPanel = GetPanelActivo();
    m_pProcesador->GetPropietario()->m_nDirActual = m_paneles.value(nPanel).nDir ? int(GetPundirDePanel(nPanel)) : -1;
}

VCPVControl *VCPVControlMultiPanel::GetMaestroDeHijo(VCPVControl const *pHijo)
{
    return m_paneles.value(int(LocalizarPVCPanel(pHijo))).nDir ? this : nullptr;
}

void VCPVControlMultiPanel::AddDir(unsigned int nDir)
{
    if (GetPosicion(nDir) == SinPosicion && TerminaEdicion(ePregunta) != eSigue)
        VCPVControlLista::AddDir(nDir);
}

// --- Unsaved changes ---------------------------------------------------------------------------------------------------

static QMessageBox::StandardButton PreguntaPorPanel(QWidget *pParent, VCPVControlFormulario &formulario)
{
    VCMapObjeto const *pObjeto = formulario.GetObjetoMain();
    VCFormula const &titulo = GetTituloOpcionalFormulario(pObjeto);
    return QMessageBox::question(pParent, titulo.IsEmpty() ? pObjeto->GetNombre() : formulario.GetProcesadorInterno()->CalcularFormula(titulo).GetTexto(),
                                 VCPVControlMultiPanel::tr("La ficha ha sido modificada.\n¿Desea guardar los cambios?"),
                                 QMessageBox::Save | QMessageBox::SaveAll | QMessageBox::Cancel | QMessageBox::Discard, QMessageBox::Save);
}

// The controls belong to the scene, so they aren't children of this control.
QList<VCPVControl *> VCPVControlMultiPanel::GetHijos() const
{
    QList<VCPVControl *> hijos;
    for (VCPanel const &panel : m_paneles)
        hijos.append(panel.pControl);
    return hijos;
}

VCPVControl::ETrasFin VCPVControlMultiPanel::TerminaHijos(EFin eFin)
{
    if (eFin != ePregunta)
        return VCPVControlLista::TerminaHijos(eFin);
    QMessageBox::StandardButton eRespuesta = QMessageBox::NoButton;
    const unsigned int nEscena = m_nEscenas;
    const QPointer<VCPVControl> este(this);
    ETrasFin eFinal = eNada;
    for (int i = 0; i < m_paneles.size(); i++) {
        auto *pFormulario = qobject_cast<VCPVControlFormulario *>(GetPVCPanel(i));
        const bool bAlta = pFormulario && pFormulario->EsAltaSinAceptar();
        bool bGuardar = false;
        if (bAlta)                                        // the form itself asks, and lists what is already stored
            m_pVista->ensureVisible(GetVentanaPanel(i));
        if (pFormulario && !bAlta && pFormulario->HayCambiosPorGuardar()) {
            if (eRespuesta != QMessageBox::SaveAll) {
                m_pVista->ensureVisible(GetVentanaPanel(i));          // the question is about this panel
                eRespuesta = PreguntaPorPanel(this, *pFormulario);
            }
            if (eRespuesta == QMessageBox::Cancel)
                return eSigue;
            bGuardar = eRespuesta != QMessageBox::Discard;
        } else {
            pFormulario = nullptr;
        }
        if (!este || nEscena != m_nEscenas)
            return eSigue;                                // a handler has built other panels
        if (bGuardar)
            eFinal = Suma(eFinal, pFormulario->GuardaAceptada() ? eGuardado : eSigue);
        else
            eFinal = Suma(eFinal, GetPVCPanel(i)->TerminaEdicion(pFormulario ? eDescarta : ePregunta));
        if (!este || nEscena != m_nEscenas || eFinal == eSigue)
            return eSigue;
    }
    return eFinal;
}

void VCPVControlMultiPanel::DoCloseEvent(QCloseEvent *pEvento) { pEvento->setAccepted(TerminaEdicion(ePregunta) != eSigue); }
