/*
 * Gives edit views their common window state, pasting and copying of properties. The state of
 * toolbars and docks is loaded once the view is complete and saved in the destructor. A paste
 * prepares its undo command before it touches the object, then pushes the command, rebuilds this
 * view and notifies the other views. Copying a property pushes nothing itself, because it runs
 * within a step that the caller has opened.
 */
#include "vcmapobjetoeditview.h"
#include "editviews/clipboard/vcportapapelesmap.h"
#include "model/vcmapobjdetabla.h"
#include "shell/windows/vcdockwidget.h"
#include "shell/windows/vcsettingsmainwindow.h"
#include "vcundocommandmo.h"
#include <QToolBar>

VCMapObjetoEditView::VCMapObjetoEditView(VCMapObjeto *pMapObjeto, QWidget *pParent, Qt::WindowFlags flags)
    : QMainWindow(pParent, flags), m_pMapObjeto(pMapObjeto), m_pUndoStack(new QUndoStack(this))
{
}

VCMapObjetoEditView::~VCMapObjetoEditView()
{
    // This must happen here, because the child toolbars and docks still exist. The base class
    // destructors delete them later.
    SaveSettings();
    m_pUndoStack->disconnect();                          // its destructor emits signals: this view is half destroyed by then
}

void VCMapObjetoEditView::OnViewCreated()
{
    // The constructor would be too early: toolbars and docks that a derived class creates don't
    // exist yet at that point, so no state could be restored to them.
    LoadSettings();
}

// --- Window state --------------------------------------------------------------------------------------------------------

QString VCMapObjetoEditView::GetPathSettings() const
{
    return QLatin1String("EditoresMapObjetos/") + (m_pMapObjeto ? GetNombreTipo(m_pMapObjeto->GetTipo()) : QString());
}

void VCMapObjetoEditView::LoadSettings()
{
    if (!m_pMapObjeto)
        return;
    VCSettingsMainWindow(GetPathSettings()).LoadSettings(this, VCSettingsMainWindow::eEstado, true);
    QList<QWidget *> laterales;                          // auto-hiding docks show these toolbars themselves
    for (int nLado = 0; nLado < VCDockWidget::eLados; nLado++)
        laterales.append(VCDockWidget::GetToolbarMain(this, nLado));
    // The loaded state may have hidden a toolbar or dock. Each one that is a direct child is shown
    // again, apart from the side toolbars collected above.
    for (QWidget *pHijo : findChildren<QWidget *>(QString(), Qt::FindDirectChildrenOnly)) {
        if ((qobject_cast<QToolBar *>(pHijo) || qobject_cast<QDockWidget *>(pHijo)) && !laterales.contains(pHijo))
            pHijo->show();
    }
}

void VCMapObjetoEditView::SaveSettings() const
{
    if (m_pMapObjeto)
        VCSettingsMainWindow(GetPathSettings()).SaveSettings(this, VCSettingsMainWindow::eEstado);
}

// --- Changes -------------------------------------------------------------------------------------------------------------

bool VCMapObjetoEditView::IsPegarEnabled() const
{
    return EsEditable() && GetPortaPapeles()->EsValidoParaContenedor(m_pMapObjeto, true);
}

void VCMapObjetoEditView::Pegar(bool bRenombrar)
{
    if (!EsEditable())
        return;
    // Created before the paste, while the object is still unchanged. If nothing gets pasted, the
    // unique_ptr discards the command and the undo stack stays as it was.
    auto pPaso = std::make_unique<VCUndoCommandMO>(m_pMapObjeto, VCUndoCommandMO::ePegar);
    QList<VCMapObjeto *> pegados;
    GetPortaPapeles()->PegarTo(m_pMapObjeto, -1, &pegados, nullptr, nullptr, bRenombrar);
    if (pegados.isEmpty())
        return;
    m_pUndoStack->push(pPaso.release());
    // The rows must be rebuilt before SelectMapObjeto() below can find the pasted objects.
    Reset();
    for (VCMapObjeto *pPegado : qAsConst(pegados))
        NotificaUpdate(this, eHintInsertado, pPegado);
    SelectMapObjeto(pegados.last());
    emit onMapObjetoSelectChange(pegados.last());
}

static void CopiaPropiedad(VCMapObjeto *pDestino, VCMapObjeto const *pOrigen, int nFila, EPropiedadComun eComun)
{
    switch (eComun) {
    case VCMapObjeto::NingunaComun: pDestino->SetDataPropiedadFrom(nFila, pOrigen); break;
    case VCMapObjeto::Identificador: pDestino->SetIdentificador(pOrigen->GetIdentificador(), true); break;
    case VCMapObjeto::Nombre: pDestino->SetNombres(pOrigen->GetNombres()); break;
    case VCMapObjeto::Estilos: pDestino->SetEstilos(pOrigen->GetEstilos()); break;
    case VCMapObjeto::Comentarios: pDestino->SetComentarios(pOrigen->GetComentarios()); break;
    case VCMapObjeto::TablaAsociada:
        // Only the origin's class is checked. The static_cast relies on the caller passing a
        // destination with the same GetTipo().
        if (auto *pDeTabla = dynamic_cast<VCMapObjDeTabla const *>(pOrigen))
            static_cast<VCMapObjDeTabla *>(pDestino)->SetTablaAsociada(pDeTabla->GetTablaAsociada());
        break;
    }
}

void VCMapObjetoEditView::ModificaMapObjetos(QList<VCMapObjeto *> const &objetos, VCMapObjeto const *pOrigen, int nFila,
                                             EPropiedadComun eComun)
{
    // If the changed object isn't in the list, the change was made outside that group and nothing
    // is copied.
    if (!objetos.contains(const_cast<VCMapObjeto *>(pOrigen)))
        return;
    for (VCMapObjeto *pObjeto : objetos) {
        // With A and B of one kind and C of another in the list, and A as origin, only B receives
        // the value.
        if (pObjeto == pOrigen || pObjeto->GetTipo() != pOrigen->GetTipo() || !PuedeModificarse(pObjeto))
            continue;
        CopiaPropiedad(pObjeto, pOrigen, nFila, eComun);
        NotificaModificado(this, pObjeto, nFila, eComun);
    }
}

QString VCMapObjetoEditView::GetTextoModificar(VCMapObjeto const *pObjeto, int nFila, EPropiedadComun eComun)
{
    // Indexed by eComun, so the order must match the values of EPropiedadComun.
    static constexpr char const *apszComunes[] = {QT_TR_NOOP("identificador"), QT_TR_NOOP("nombre"), QT_TR_NOOP("estilos"),
                                                  QT_TR_NOOP("comentarios"), QT_TR_NOOP("tabla asociada")};
    QString szPropiedad;
    if (nFila != -1)
        VCMapObjeto::GetNombrePropiedad(pObjeto->GetTipo(), nFila, szPropiedad);
    else if (eComun >= 0 && eComun < int(std::size(apszComunes)))
        szPropiedad = tr(apszComunes[eComun]);
    // This form of arg() fills all three markers in one pass, so a "%3" inside a property name
    // stays as it is.
    return tr("Modificar %1 de %2 %3").arg(szPropiedad, GetNombreTipo(pObjeto->GetTipo()), pObjeto->GetIdentificador().GetTexto());
}
