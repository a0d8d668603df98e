/*
 * Keeps a registry of the dialogs that contain a control, and gives these dialogs their title,
 * icon and window buttons. A dialog enters the registry in its constructor and leaves it in its
 * destructor, so that a refresh of all controls reaches the dialogs that exist at that moment.
 */
#include "vcpvcdlg.h"
#include "catalogue/graphics/chart.h"
#include "controls/vcpvcontrol.h"
#include "model/vcmapobjeto.h"
#include <QIcon>

// --- Registry ----------------------------------------------------------------------------------------------------------

VCGestorPVCDlg *GetGestorPVCDlg()
{
    static VCGestorPVCDlg gestor;
    return &gestor;
}

void VCGestorPVCDlg::Add(VCPVCDlg *pDialogo)
{
    const QMutexLocker cerrojo(&m_mutex);
    m_dialogos.append(pDialogo);
}

void VCGestorPVCDlg::Remove(VCPVCDlg *pDialogo)
{
    const QMutexLocker cerrojo(&m_mutex);
    m_dialogos.removeOne(pDialogo);
}

// Calls visita without holding the lock: a refresh may open or close dialogs.
template <typename Visita> void VCGestorPVCDlg::Recorre(Visita visita)
{
    // The copy holds guarded pointers: if visiting one dialog destroys another that is still to
    // come, its pointer turns null and the loop skips it. Dialogs that open meanwhile aren't
    // visited.
    QList<QPointer<VCPVCDlg>> dialogos;
    {
        const QMutexLocker cerrojo(&m_mutex);
        for (VCPVCDlg *pDialogo : qAsConst(m_dialogos))
            dialogos.append(pDialogo);
    }
    for (QPointer<VCPVCDlg> const &pDialogo : qAsConst(dialogos))
        if (pDialogo && pDialogo->GetPVC())
            visita(*pDialogo->GetPVC());
}

void VCGestorPVCDlg::RefrescarAll()
{
    Recorre([](VCPVControl &control) { control.Refrescar(); });
}

void VCGestorPVCDlg::RefrescarVariableGlobal(VCIdentificadorPrimario const &id)
{
    Recorre([&id](VCPVControl &control) { control.RefrescarVariableGlobal(id); });
}

// --- Dialog ------------------------------------------------------------------------------------------------------------

VCPVCDlg::VCPVCDlg(QWidget *pParent)
    : QDialog(pParent, Qt::Dialog | Qt::WindowMaximizeButtonHint)
{
    // The control doesn't exist yet at this point. Recorre skips the dialog until the derived
    // class has set m_pPVC.
    GetGestorPVCDlg()->Add(this);
}

VCPVCDlg::~VCPVCDlg() { GetGestorPVCDlg()->Remove(this); }

void VCPVCDlg::PonMarco(VCMapObjeto const *pObjeto)
{
    setWindowTitle(pObjeto->GetNombre());
    QString szIcono;
    pObjeto->GetMapInfoMimeSourceIcos(szIcono, 0);
    QIcon icono(szIcono);
    if (pObjeto->GetTipo() == EMITipoMapObjeto::Chart)    // the only list objects with an icon of their own
        GetIconoChart(pObjeto, icono);
    setWindowIcon(icono);
    SetStyleHints(pObjeto);
}

void VCPVCDlg::SetStyleHints(VCMapObjeto const *pObjeto)
{
    // With neither an object nor a control, the window keeps its flags.
    if (!pObjeto && m_pPVC)
        pObjeto = m_pPVC->GetObjetoMain();
    if (!pObjeto)
        return;
    // Each style takes something away, so it is paired with the window hint to clear. An object
    // with just SinMinimizar gets the title bar, system menu, maximize and close hints, but not
    // the minimize hint.
    static constexpr struct { VCMapObjeto::EEstiloObjeto eSin; Qt::WindowType eHint; } aHints[] = {
        {VCMapObjeto::SinBarraTitulo, Qt::WindowTitleHint},        {VCMapObjeto::SinMenuSistema, Qt::WindowSystemMenuHint},
        {VCMapObjeto::SinMinimizar, Qt::WindowMinimizeButtonHint}, {VCMapObjeto::SinMaximizar, Qt::WindowMaximizeButtonHint},
        {VCMapObjeto::SinCerrar, Qt::WindowCloseButtonHint},
    };
    // Without CustomizeWindowHint, Qt would add its default title bar and buttons to the hints
    // chosen here.
    Qt::WindowFlags flags = windowFlags() | Qt::CustomizeWindowHint | Qt::Dialog;
    for (auto const &hint : aHints)
        flags.setFlag(hint.eHint, !pObjeto->TieneEstilo(hint.eSin));
    // Qt hides a visible window when its flags change this way, so call this before showing the
    // dialog, or show it again afterwards.
    setWindowFlags(flags);
    // setWindowFlags() adds a title bar if the window has a button.
    if (pObjeto->TieneEstilo(VCMapObjeto::SinBarraTitulo))
        overrideWindowFlags(flags);
}
