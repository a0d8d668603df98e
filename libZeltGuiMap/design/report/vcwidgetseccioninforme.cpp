/*
 * Builds a report section from a title, rulers and a tracker in the left pane of a horizontal
 * splitter, whose handle marks the section's right edge. Sizes flow outwards from the tracker's
 * container: ActualizaSeccion() resizes the tracker to it and places the other parts around it.
 * PonAncho() reads the resulting positions, so it has to come after ActualizaSeccion(). The rulers
 * follow the tracker through its TrackersChanged signal.
 */
#include "vcwidgetseccioninforme.h"
#include "catalogue/reports/seccioninforme.h"
#include "design/trackers/vctrackercontenedor.h"
#include "vcseccioninforme.h"
#include <QEvent>
#include <QLabel>
#include <QRubberBand>

VCWidgetReglaInforme::VCWidgetReglaInforme(Qt::Orientation orientacion, QWidget *pParent) : VCWidgetRegla(orientacion, pParent)
{
    QFont fuente = font();
    fuente.setPixelSize(10);
    setFont(fuente);
    QPalette paleta = palette();
    paleta.setColor(foregroundRole(), paleta.color(QPalette::Disabled, QPalette::WindowText).darker(130));
    setPalette(paleta);
}

void VCWidgetReglaInforme::SetTrackerContenedor(VCTrackerContenedor *pTracker)
{
    // Without this, a ruler would still react to its former tracker. The QPointer is null if that
    // tracker has been deleted.
    if (m_pTracker)
        m_pTracker->disconnect(this);
    m_pTracker = pTracker;
    if (pTracker)
        connect(pTracker, &VCTrackerContenedor::TrackersChanged, this, &VCWidgetReglaInforme::OnTrackerLiderChanged);
    OnTrackerLiderChanged();
}

void VCWidgetReglaInforme::OnTrackerLiderChanged()
{
    if (const std::optional<QRect> rect = m_pTracker ? m_pTracker->GetRectLider() : std::nullopt)
        MarcaRect(*rect);
    else if (m_pBanda)
        m_pBanda->hide();
}

VCWidgetSeccionInforme::VCWidgetSeccionInforme(VCMapObjeto *pSeccion, bool bReglaArriba, QWidget *pParent)
    : QSplitter(Qt::Horizontal, pParent)
    , m_pIzquierda(new QWidget(this))
    , m_pTitulo(new QLabel(m_pIzquierda))
    , m_pReglaArriba(bReglaArriba ? new VCWidgetReglaInforme(Qt::Horizontal, m_pIzquierda) : nullptr)
    , m_pReglaIzquierda(new VCWidgetReglaInforme(Qt::Vertical, m_pIzquierda))
    , m_pTracker(new VCTrackerContenedor(m_pIzquierda))
{
    // Together with the minimum sizes from ActualizaSeccion(), this limits how far the handle
    // goes. Non-opaque resizing moves it only when the mouse button is released.
    setChildrenCollapsible(false);
    setOpaqueResize(false);
    addWidget(m_pIzquierda);
    // A splitter has no handle to drag unless there is a second pane.
    addWidget(new QWidget);
    m_pIzquierda->setAutoFillBackground(true);
    m_pIzquierda->setBackgroundRole(QPalette::Window);
    m_pIzquierda->installEventFilter(this);
    m_pTitulo->setAutoFillBackground(true);
    m_pTitulo->setTextFormat(Qt::PlainText);
    m_pTitulo->setMargin(3);
    // The tracker needs its container before it can be given a map object. The top ruler isn't
    // connected here; GetReglaArriba() lets the owner do that.
    m_pTracker->SetContenedor(new VCSeccionInforme(m_pTracker));
    m_pTracker->SetMapObjetoContenedor(pSeccion);
    m_pReglaIzquierda->SetTrackerContenedor(m_pTracker);
    MuestraFoco(false);
}

VCMapObjeto *VCWidgetSeccionInforme::GetSeccion() const
{
    return m_pTracker->GetContenedor()->GetMapObjetoContenedor();
}

// A click on the title or a ruler selects the section.
bool VCWidgetSeccionInforme::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    if (pEvento->type() != QEvent::MouseButtonPress)
        return QSplitter::eventFilter(pObjeto, pEvento);
    // An empty selection means the section itself, and the tracker announces it with
    // SeleccionChanged.
    m_pTracker->setFocus();
    m_pTracker->SeleccionaMapControles({});
    return true;
}

// Places the parts without a layout, because only the map object determines the section's size.
void VCWidgetSeccionInforme::ActualizaSeccion(bool bRecrear)
{
    VCContenedorControles *pContenedor = m_pTracker->GetContenedor();
    if (!GetSeccion())                                   // deleted, but the view hasn't been notified yet
        return;
    if (bRecrear)
        m_pTracker->SetMapObjetoContenedor(GetSeccion());
    pContenedor->resize(pContenedor->sizeHint());
    m_pTracker->ResizeToWidget();
    m_pTitulo->setText(GetDescripcionTipoSeccionInforme(GetSeccion()));

    const int nRegla = m_pReglaIzquierda->sizeHint().width();
    if (m_pReglaArriba)
        m_pReglaArriba->setGeometry(nRegla, 0, m_pTracker->width(), nRegla);
    m_pTitulo->setGeometry(nRegla, m_pReglaArriba ? nRegla : 0, m_pTracker->width(), m_pTitulo->sizeHint().height());
    // bottomLeft() is still inside the title, hence the extra pixel. With a ruler of 20 and a
    // title 18 high, the tracker starts at y = 38 below a top ruler, otherwise at 18.
    m_pTracker->move(m_pTitulo->geometry().bottomLeft() + QPoint(0, 1));
    m_pReglaIzquierda->setGeometry(0, m_pTracker->y(), nRegla, m_pTracker->height());

    // The handles can't be moved further than this.
    const QSize minimo = CalculaSizeContenido() - pContenedor->size() + pContenedor->GetSizeMinimo().boundedTo(pContenedor->size());
    // Replaces the container's current size by its minimum and keeps the space around it. If the
    // content is 420 wide, the container 400 and its minimum 150, the result is 170. A minimum
    // above the current size is ignored, so the section isn't forced to grow.
    m_pIzquierda->setMinimumSize(minimo);
    setMinimumHeight(minimo.height());
}

QSize VCWidgetSeccionInforme::CalculaSizeContenido() const
{
    return QSize(m_pTracker->x() + m_pTracker->width(), m_pTracker->y() + m_pTracker->height());
}

void VCWidgetSeccionInforme::PonAncho(int nTotal)
{
    const QSize contenido = CalculaSizeContenido();
    // Resize first, because setSizes() distributes the width that the splitter has. With a total
    // of 1000, content of 420 and a handle of 5, the panes get 420 and 575.
    resize(nTotal, contenido.height());
    setSizes({contenido.width(), nTotal - contenido.width() - handleWidth()});
}

void VCWidgetSeccionInforme::MuestraFoco(bool bFoco)
{
    m_pTitulo->setBackgroundRole(bFoco ? QPalette::Highlight : QPalette::Window);
    m_pTitulo->setForegroundRole(bFoco ? QPalette::HighlightedText : QPalette::WindowText);
}
