// Dock "Dibujos": the pictures of the current box.
#include "boxes/vcmapcaja.h"
#include "browse/inspectors/vcinspectordibujosview.h"
#include "editviews/base/edicion.h"
#include "frame/vcventanaentorno.h"
#include "shell/windows/vcdockwidget.h"
#include <QBoxLayout>
#include <QCheckBox>

namespace {

// The widget fills the dock, and the VCView base brings the change notices to OnUpdateView().
// Whether inherited drawings are shown is fixed when the inner view is constructed, so the check
// box replaces that view, while a change of box or of drawings only sets the box again through
// Lista().
class PanelDibujos : public QWidget, public VCView
{
public:
    explicit PanelDibujos(VCVentanaEntorno &ventana) : m_ventana(ventana)
    {
        auto *pHeredados = new QCheckBox(Drafton::tr("Proyectos heredados"));
        auto *pFila = new QHBoxLayout;
        pFila->setContentsMargins(6, 4, 6, 4);
        pFila->addWidget(pHeredados);
        auto *pLayout = new QVBoxLayout(this);
        pLayout->setContentsMargins(0, 0, 0, 0);
        pLayout->setSpacing(0);
        pLayout->addLayout(pFila);
        // Must follow the creation of pLayout, because CreaVista() adds the view to layout().
        // Coming after the row, it also places the view below the check box.
        CreaVista(false);
        connect(pHeredados, &QCheckBox::toggled, this, &PanelDibujos::CreaVista);
        connect(&ventana, &VCVentanaEntorno::cajaActualCambiada, this, &PanelDibujos::Lista);
    }

    void OnUpdateView(VCView *, int nHint, void *p1, void *, void *, void *, void *, void *) override
    {
        // p1 is read as an object only for an insertion; for other hints pNuevo stays null. An
        // undo names no object here, so it always lists again.
        VCMapObjeto const *pNuevo = nHint == eHintInsertado ? GetObjetoAviso(p1) : nullptr;
        if (nHint == eHintDeshechoProyecto || (pNuevo && pNuevo->GetTipo() == EMITipoMapObjeto::Dibujo))
            Lista();
    }

private:
    void Lista() { m_pVista->SetCaja(m_ventana.GetCajaActual()); }
    QSize sizeHint() const override { return QSize(600, 220); }

    void CreaVista(bool bConHerencia)
    {
        // The new view is built and stored before the old one is deleted, so m_pVista never points
        // to a deleted view. On the first call the old value is null, and deleting null does
        // nothing.
        delete std::exchange(m_pVista, new VCInspectorDibujosView(m_ventana.GetCajaActual(), bConHerencia));
        layout()->addWidget(m_pVista);
        // The focus proxy and the connection below belong to one view, so both must be made again
        // for each new one.
        setFocusProxy(m_pVista);
        connect(m_pVista, &VCInspectorDibujosView::objetoActivated, &m_ventana, &VCVentanaEntorno::AbreObjeto);
    }

    VCVentanaEntorno &m_ventana;
    VCInspectorDibujosView *m_pVista = nullptr;
};

void AddPanelDibujos(VCVentanaEntorno &v)
{
    v.AddDock("Dibujos", Drafton::tr("Dibujos"), new PanelDibujos(v), Qt::BottomDockWidgetArea, {}, "Mensajes")->hide();
}

const VCExtension extensionPanelDibujos(550, AddPanelDibujos);
}
