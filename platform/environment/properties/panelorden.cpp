// Dock "Subobjetos": the sub-objects of the current object, in their physical order.
#include "boxes/vcmapcaja.h"
#include "editviews/base/edicion.h"
#include "editviews/order/vcordenfisicotabview.h"
#include "frame/vcventanaentorno.h"
#include "shell/windows/vcaction.h"
#include "shell/windows/vcdockwidget.h"
#include <QApplication>
#include <QTimer>

namespace {

class PanelOrden : public VCOrdenFisicoTabView, public VCPanelEditable
{
public:
    explicit PanelOrden(VCVentanaEntorno &ventana);

    void Cortar() override { VCOrdenFisicoTabView::Cortar(); }
    void Copiar() override { VCOrdenFisicoTabView::Copiar(); }
    void Pegar(bool bRenombrar) override { VCOrdenFisicoTabView::Pegar(bRenombrar); }
    bool IsCortarEnabled() const override { return m_pActionBorrar->isEnabled(); }
    bool IsCopiarEnabled() const override { return VCOrdenFisicoTabView::IsCopiarEnabled(); }
    bool IsPegarEnabled() const override { return VCOrdenFisicoTabView::IsPegarEnabled(); }
    QSize sizeHint() const override { return QSize(m_ventana.GetAnchoDock(380, 210), 230); }

private:
    void showEvent(QShowEvent *pEvento) override;
    bool TieneFoco() const { return m_ventana.TieneFoco(this); }
    void Sincroniza();
    void OnFoco(QWidget const *pAnterior);
    void PideBloqueo();

    VCVentanaEntorno &m_ventana;
    QTimer m_reloj;                                          // updates the dock or the window after a change
    bool m_bElegidoAqui = false;                             // True: the selection is newer than the current object
};

PanelOrden::PanelOrden(VCVentanaEntorno &ventana) : m_ventana(ventana)
{
    m_pActionPadre->setVisible(true);
    m_reloj.setSingleShot(true);
    connect(&m_reloj, &QTimer::timeout, this, &PanelOrden::Sincroniza);
    connect(&ventana, &VCVentanaEntorno::objetoActualCambiado, this, [this](VCMapObjeto const *pObjeto) {
        m_bElegidoAqui = !pObjeto && TieneFoco();            // deleted here: the neighbour becomes current
        m_reloj.start();
    });
    connect(this, &PanelOrden::SelectionChanged, this, [this] {
        if (TieneFoco() && !m_reloj.isActive()) {
            m_bElegidoAqui = true;
            m_reloj.start();
        }
        m_ventana.ActualizaComandos();
    });
    connect(this, &PanelOrden::Activated, &ventana, &VCVentanaEntorno::AbreObjeto);
    connect(&ventana, &VCVentanaEntorno::bloqueoCambiado, this, &PanelOrden::UpdateUserInterface);
    connect(qApp, &QApplication::focusChanged, this, &PanelOrden::OnFoco);
}

void PanelOrden::Sincroniza()
{
    QList<VCMapObjeto *> elegidos;
    GetMapObjetosSeleccionados(elegidos);
    if (std::exchange(m_bElegidoAqui, false))
        m_ventana.SetObjetoActual(elegidos.isEmpty() ? GetMapObjeto() : elegidos.last());
    else if (isVisible() || !m_ventana.GetObjetoActual())
        SetMapObjeto(m_ventana.GetObjetoActual());
    m_bElegidoAqui = false;
    m_reloj.stop();                                          // the calls above have started it again
}

// Setting the focus here locks the box, like opening the object. Queued: this may read the
// box again while a list is handling a click.
void PanelOrden::OnFoco(QWidget const *pAnterior)
{
    if (TieneFoco() && pAnterior && !isAncestorOf(pAnterior) && GetMapObjeto() && !PuedeModificarse(GetMapObjeto()))
        QTimer::singleShot(0, this, &PanelOrden::PideBloqueo);
}

void PanelOrden::PideBloqueo()
{
    if (VCMapObjeto *pActual = m_ventana.GetObjetoActual())
        m_ventana.SetObjetoActual(m_ventana.BloqueaObjeto(pActual));
}

void PanelOrden::showEvent(QShowEvent *pEvento)
{
    VCOrdenFisicoTabView::showEvent(pEvento);
    m_reloj.start();
}

void AddPanelOrden(VCVentanaEntorno &v)
{
    v.AddDock("Subobjetos", Drafton::tr("Subobjetos"), new PanelOrden(v), Qt::RightDockWidgetArea, Qt::ALT + Qt::Key_6);
}

// Called after all docks have been added: each one changes the size of the others.
void ReparteLadoDerecho(VCVentanaEntorno &v)
{
    const QList<QDockWidget *> docks {v.findChild<QDockWidget *>(QStringLiteral("Propiedades")),
                                      v.findChild<QDockWidget *>(QStringLiteral("Subobjetos"))};
    v.resizeDocks(docks, {550, 230}, Qt::Vertical);
    v.resizeDocks(docks, {v.GetAnchoDock(380, 210), v.GetAnchoDock(380, 210)}, Qt::Horizontal);
}

const VCExtension extensionOrden(120, AddPanelOrden);
const VCExtension extensionLadoDerecho(9000, ReparteLadoDerecho);
}
