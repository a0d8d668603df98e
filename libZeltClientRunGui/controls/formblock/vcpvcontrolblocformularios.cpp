/*
 * Shows one record of a list at a time in an embedded form, with a navigator to page through them.
 * The current position is kept in the owner of the list, and PonPosicion() brings it and the
 * navigator into line. Each change of record goes through SetCurrentPundir(), which first finishes
 * the edit in the form and puts the position back if the form stays where it was. Init() has to
 * create the navigator before it opens the form, since opening already sets a position. Many calls
 * run handlers that may delete the control, so a QPointer is tested after them.
 */
#include "vcpvcontrolblocformularios.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/genericos.h"
#include "catalogue/views/blocformularios.h"
#include "forms/vcpvcontrolformulario.h"
#include "model/vcgestormensajes.h"
#include "processes/vcprocesadorfichaclient.h"
#include "processes/vcprocesadorlistaclient.h"
#include "protocol/sockets/vcesperaservidor.h"
#include "records/vcficha.h"
#include "records/vctabladir.h"
#include "shell/widgets/vcpaginadortoolbar.h"
#include <QAction>
#include <QModelIndex>
#include <QScrollArea>

VCPVControlBlocFormularios::VCPVControlBlocFormularios(QWidget *pParent)
    : VCPVControlLista(DataViewFormBlock, pParent)
    , m_pFormulario(new VCPVControlFormulario(this))
{
    setFocusPolicy(Qt::ClickFocus);                       // the window gives it the focus, and it passes it on to the form
    m_pFormulario->m_pPVCPadre = this;
    m_pFormulario->setFrameShape(QFrame::NoFrame);
}

VCPVControlBlocFormularios::~VCPVControlBlocFormularios()
{
    // Signals that the form sends while it is being destroyed must not reach this control, which
    // is itself half destroyed by then.
    m_pFormulario->disconnect(this);
    delete m_pFormulario;                                 // now, because it still needs its parent control
}

// --- Start -------------------------------------------------------------------------------------------------------------

bool VCPVControlBlocFormularios::Init(VCProcesadorListaClient *pProcesador)
{
    // The control takes the processor before anything can fail, so the caller must not delete it
    // when Init() returns false.
    m_pProcesador.reset(pProcesador);
    VCMapObjeto const *pObjeto = pProcesador->m_pMOMain;
    if (!EmpiezaInit())
        return false;
    CreaNavegador(pObjeto);
    pProcesador->PrecargaPrimeraPagina();
    pProcesador->InitThreadLectorFichas();
    if (!AbreFormulario(pObjeto))
        return false;
    TerminaInit(0);
    return true;
}

void VCPVControlBlocFormularios::CreaNavegador(VCMapObjeto const *pObjeto)
{
    // One page stands for one record, so the number of pages is the size of the list.
    m_pNavegador = new VCPaginadorToolbar(unsigned(listSize()), this);
    connect(m_pNavegador, &VCPaginadorToolbar::numPaginaChanged, this, &VCPVControlBlocFormularios::onGoToFicha);
    for (QAction *pAction : m_pNavegador->actions()) {
        if (!pAction->shortcut().isEmpty())
            addAction(pAction);                           // so that its keys also work in the form
    }
    SetToolBar(m_pNavegador, GetPosicionToolbarBlocFormularios(pObjeto) == EMIPosicionGeneric::Arriba);
    PonToolbarDeObjeto(GetToolbarBlocFormularios(pObjeto), GetPosicionToolbarBlocFormularios(pObjeto));
    AddOpcionesAlternadorToToolbar(m_pNavegador);
}

bool VCPVControlBlocFormularios::AbreFormulario(VCMapObjeto const *pObjeto)
{
    using F = VCPVControlFormulario;
    VCMapObjeto const *pFormulario = GetEstibador()->GetObjeto(EMITipoMapObjeto::Formulario, GetFormularioBlocFormularios(pObjeto));
    if (!pFormulario)
        return false;
    auto *pFicha = static_cast<VCProcesadorFichaClient *>(m_pProcesador->CrearProcesadorFichaMismaTabla());
    pFicha->InitObjetoMain(pFormulario);
    PonPosicion(0);
    const unsigned int nDir = GetDirActual();
    // The record is read before the form is initialised with it. With an empty list nDir is 0 and
    // nothing is read, so the form starts without a stored record.
    const bool bLeida = nDir && pFicha->GetFicha()->Leer(nDir);
    if (nDir)
        emit currentChanged(QModelIndex(), QModelIndex());
    if (!m_pFormulario->InitOrigenFicha(pFicha))
        return false;
    if (nDir && !bLeida)
        m_pFormulario->SetDir(nDir);                      // so that input isn't saved as a new record
    // If the form is larger than the block, it can be scrolled.
    auto *pArea = new QScrollArea(this);
    pArea->setFrameShape(QFrame::NoFrame);
    pArea->setFocusPolicy(Qt::NoFocus);
    pArea->setWidgetResizable(true);
    pArea->setWidget(m_pFormulario);
    SetMainWidget(pArea);
    // Connected after InitOrigenFicha(), so signals sent during the form's start don't arrive
    // here. The first record was already announced above.
    connect(m_pFormulario, &F::currentChanged, this, &VCPVControlBlocFormularios::onSelectChanged);
    // For the buttons of the form. ConectaDespues(): the form is still working when it emits the signals.
    VCEsperaServidor::ConectaDespues(m_pFormulario, &F::fichaAgregada, this, [this] { AddDir(m_pFormulario->GetDir()); });
    VCEsperaServidor::ConectaDespues(m_pFormulario, &F::signalEliminado, this, [this](unsigned int nDir) {
        const QPointer<VCPVControl> este(this);
        RemoveDir(nDir);
        if (este && !listSize())
            m_pFormulario->SetDir(0);                     // otherwise it would show the deleted record as a new one
    });
    // Cancelling goes back to the record that is current in the list. For a new record, that is
    // the one shown before it was begun.
    VCEsperaServidor::ConectaDespues(m_pFormulario, &F::cancelado, this, [this] { m_pFormulario->SetDir(GetDirActual()); });
    return true;
}

VCProcesador *VCPVControlBlocFormularios::GetProcesadorInterno() { return m_pProcesador.get(); }
QObject *VCPVControlBlocFormularios::form() const { return m_pFormulario; }

VCPVControl *VCPVControlBlocFormularios::GetPVCActivo()
{
    // A view inside the form that is active takes the commands; otherwise the block is its own
    // active view. Other methods compare the result with this to tell the two cases apart.
    VCPVControl *pVista = m_pFormulario->GetPVCHijoActivo();
    return pVista ? pVista : this;
}

// These two return null before the form is open.
QWidget *VCPVControlBlocFormularios::GetControl(QString const &szIDCompuesto) { return m_pFormulario->GetControl(szIDCompuesto); }
VCPVControl *VCPVControlBlocFormularios::GetControlPVC(QString const &szIDCompuesto) { return m_pFormulario->GetControlPVC(szIDCompuesto); }

QSize VCPVControlBlocFormularios::sizeHint() const
{
    // The form's minimum can be larger than its preferred size, so the larger value counts in each
    // direction. The navigator adds to the height only, and nothing before Init() has created it.
    const QSize formulario = m_pFormulario->sizeHint().expandedTo(m_pFormulario->minimumSizeHint());
    return formulario + QSize(0, m_pNavegador ? m_pNavegador->sizeHint().height() : 0);
}

void VCPVControlBlocFormularios::focusInEvent(QFocusEvent *pEvento)
{
    VCPVControlLista::focusInEvent(pEvento);
    // focusWidget() remembers which child of the form had the focus last, so the user returns to
    // the same field. The first field is used when there was none.
    if (QWidget *pFoco = m_pFormulario->focusWidget())
        pFoco->setFocus(Qt::OtherFocusReason);
    else
        m_pFormulario->setFocusToFirst();
}

// --- Showing the list --------------------------------------------------------------------------------------------------

void VCPVControlBlocFormularios::ResetModel()
{
    if (!m_pFormulario->GetFicha())
        return;                                           // called by a handler in EmpiezaInit(), when there is no form yet
    // Noted before the position is set, because the handlers called there may add records. A list
    // that was empty is then still treated as such below.
    const bool bVacia = !listSize();
    const QPointer<VCPVControl> este(this);
    // Keeps the position if there is a current record and otherwise goes to the first. In an empty
    // list position 0 is already behind the end, which means no record.
    SetCurrentPundir(GetDirActual() ? GetCurrentPundir() : 0);
    if (!este || !bVacia)
        return;
    // Doesn't take the focus from another view that supplies the list, such as the one before in a multi-view.
    if (!m_pPVCPadre || isAncestorOf(window()->focusWidget()))
        m_pFormulario->setFocusToFirst();
    m_pFormulario->EmpiezaOtra();
}

void VCPVControlBlocFormularios::Refrescar()
{
    const QPointer<VCPVControl> este(this);
    m_pFormulario->Refrescar();
    if (este)
        emitSignalListaCambiada(CambioPintado);
}

void VCPVControlBlocFormularios::RefrescarVariableGlobal(VCIdentificadorPrimario const &id) { m_pFormulario->RefrescarVariableGlobal(id); }

void VCPVControlBlocFormularios::AddDir(unsigned int nDir)
{
    // A record that is already in the list isn't added twice. This matters because fichaAgregada
    // is handled later: SetCurrentPundir() may have added the new record by then, and the form may
    // show another one.
    if (!nDir || GetPosicion(nDir) != SinPosicion)
        return;
    m_pProcesador->AddDir(nDir);
    SelectDir(nDir);
    emit tabladirChanged();
}

// --- The current record ------------------------------------------------------------------------------------------------

unsigned int VCPVControlBlocFormularios::GetCurrentPundir() const
{
    return m_pProcesador ? unsigned(m_pProcesador->GetPropietario()->m_nDirActual) : SinPosicion;
}

void VCPVControlBlocFormularios::PonPosicion(unsigned int nPosicion)
{
    // In a list of 5, position 2 gives 2 and page 3 of 5. Position 5 is behind the end and gives
    // -1 and page 0.
    const int nActual = nPosicion < unsigned(listSize()) ? int(nPosicion) : -1;
    // Must come before the navigator is updated. If that makes it report a page change,
    // onGoToFicha() finds the position already set and does nothing.
    m_pProcesador->GetPropietario()->m_nDirActual = nActual;
    m_pNavegador->SetTotalPaginas(unsigned(listSize()), unsigned(nActual + 1));
}

VCPVControl::ETrasFin VCPVControlBlocFormularios::TerminaEdicion(EFin eFin)
{
    using E = EMICambioEnFichaBlocFormularios;
    const QPointer<VCPVControl> este(this);
    const E eCambios = GetCambioEnFichaBlocFormularios(GetObjetoMain());
    // Changes matter only when the edit is to end with a question. Finding them can run handlers,
    // hence the test that follows.
    const bool bCambios = eFin == ePregunta && m_pFormulario->HayCambiosPorGuardar();
    if (!este)
        return eSigue;
    // A new record may already be stored because its details needed it. Unless the map object says "Acepta", the form
    // itself asks about it: if it isn't accepted, it is deleted with its details.
    if (eFin != ePregunta || (m_pFormulario->EsAltaSinAceptar() ? eCambios != E::Acepta : !bCambios))
        return m_pFormulario->TerminaEdicion(eFin);
    const QString szPregunta = tr("La ficha de %1 tiene cambios.\n¿Desea realizar las modificaciones?").arg(m_pFormulario->GetNombreSingularTablaFicha());
    // "Acepta" saves without asking, "Pregunta" leaves it to the user, and any other setting
    // discards the changes. The box runs its own event loop, so the control may be gone when it
    // closes.
    const bool bGuardar = eCambios == E::Acepta
        || (eCambios == E::Pregunta && QMessageBox::question(this, GetGestorMensajes()->GetTitulo(), szPregunta,
                                                             QMessageBox::Yes | QMessageBox::No, QMessageBox::Yes) == QMessageBox::Yes);
    if (!este)
        return eSigue;
    if (!bGuardar)
        return m_pFormulario->TerminaEdicion(eDescarta);
    // If saving fails, the result is eSigue, and SetCurrentPundir() then stays at this record.
    return m_pFormulario->GuardaAceptada() ? eGuardado : eSigue;
}

void VCPVControlBlocFormularios::SetCurrentPundir(unsigned int nPosicion)
{
    if (!m_pFormulario->GetFicha())
        return;
    const unsigned int nDir = nPosicion < unsigned(listSize()) ? m_pProcesador->GetTabladir().GetDir(nPosicion) : 0;
    const unsigned int nMostrada = m_pFormulario->GetDir();
    // The form already shows the right record, so its edit goes on and just the position is
    // updated. This happens when records before it were added or removed, for instance.
    if (nDir == nMostrada) {
        PonPosicion(nPosicion);
        return;
    }
    const QPointer<VCPVControl> este(this);
    const bool bDejada = TerminaEdicion(ePregunta) != eSigue;
    if (!este)
        return;
    // Read again after TerminaEdicion(), because saving can give a new record its number. If the
    // form had 0 before and 57 now, record 57 was just created and is missing from the list.
    const unsigned int nAntes = m_pFormulario->GetDir();
    if (bDejada) {
        if (nAntes && !nMostrada)
            m_pProcesador->AddDir(nAntes);                // a new record that has just been saved
        PonPosicion(nPosicion);                           // before handlers are called
        m_pFormulario->SetDir(nDir);
    }
    // The position was changed ahead of the form. If the form still has the earlier record, the
    // position is looked up again from that record, since its place may have moved.
    if (este && (!bDejada || (nAntes && m_pFormulario->GetDir() == nAntes)))             // a handler may refuse the other record
        PonPosicion(GetPosicion(nAntes));
}

void VCPVControlBlocFormularios::SelectDir(unsigned int nDir)
{
    const unsigned int nPosicion = GetPosicion(nDir);
    SetCurrentPundir(nPosicion == SinPosicion ? 0 : nPosicion);
}

void VCPVControlBlocFormularios::onGoToFicha(quint32 nFicha)
{
    // Stops the navigator and the position from calling each other in a circle. It also holds
    // without a record: page 0 minus 1 wraps around to the same unsigned value as position -1.
    if (GetCurrentPundir() != nFicha - 1)
        SetCurrentPundir(nFicha - 1);
}

void VCPVControlBlocFormularios::onSelectChanged(QModelIndex const &indexCurrent, QModelIndex const &indexPrevious)
{
    const QPointer<VCPVControl> este(this);
    emitSignalCurrentChanged(this, int(GetCurrentPundir()));
    if (este)
        emit currentChanged(indexCurrent, indexPrevious);
}
