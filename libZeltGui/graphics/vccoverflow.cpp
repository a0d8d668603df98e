/*
 * Shows a row of pictures with the current one in front and the others turned at both sides, each
 * with its reflection. m_nCuenta is the number of items, while m_items holds only those about
 * which something is known, so long lists stay cheap. Painting emits needImage for a picture that
 * is wanted, and SetImageItem delivers it, dropping distant ones meanwhile. Mouse, wheel, keys and
 * the search by typing change the selection through SelectAtIndex, which limits the index and
 * emits currentSelChanged.
 */
#include "vccoverflow.h"
#include <QApplication>
#include <QKeyEvent>
#include <QPainter>
#include <QPointer>

constexpr int SeparacionCoverFlow = 40;                   // pixels between the pictures at each side
// Items skipped by the page keys and by Ctrl with an arrow key.
constexpr int SaltoCoverFlow = 5;

VCCoverFlow::VCCoverFlow(int nAncho, int nAlto, QWidget *pParent)
    : QWidget(pParent), m_fuente(font().family(), 12, QFont::Bold)
{
    setSizePolicy(QSizePolicy::Expanding, QSizePolicy::Expanding);
    setFocusPolicy(Qt::StrongFocus);
    // paintEvent fills the whole widget itself, so Qt need not erase it first.
    setAttribute(Qt::WA_OpaquePaintEvent);
    InitSizes(nAncho, nAlto);
    m_timerBuscar.setSingleShot(true);
    m_timerBuscar.setInterval(500);
    // The typed text is emptied before the search, so the next key begins a new word.
    connect(&m_timerBuscar, &QTimer::timeout, this, [this] { Buscar(std::exchange(m_szBuscado, {})); });
}

// Builds the picture shown for items without one. Its size is also the one to which SetImageItem
// scales, so pictures delivered earlier keep their old size until they are set again.
void VCCoverFlow::InitSizes(int nAncho, int nAlto)
{
    constexpr int nLadoMaximo = 4096;
    m_vacia = QImage(qBound(1, nAncho, nLadoMaximo), qBound(1, nAlto, nLadoMaximo), QImage::Format_ARGB32_Premultiplied);
    QLinearGradient fondo(0, 0, 0, m_vacia.height());
    fondo.setColorAt(0, Qt::black);
    fondo.setColorAt(1, QColor(85, 85, 85));
    QPainter painter(&m_vacia);
    painter.fillRect(m_vacia.rect(), fondo);
    painter.setPen(QPen(QColor(64, 64, 64), 4));
    painter.drawRect(m_vacia.rect());
}

void VCCoverFlow::InitFont(QFont const &fuente, QColor const &color)
{
    m_fuente = fuente;
    m_color = color;
}

void VCCoverFlow::SetTituloVisible(bool bVisible)
{
    m_bTituloVisible = bVisible;
    update();
}

void VCCoverFlow::SetSubtituloVisible(bool bVisible)
{
    m_bSubtituloVisible = bVisible;
    update();
}

QSize VCCoverFlow::sizeHint() const { return {3 * m_vacia.width(), m_vacia.height() * 18 / 10}; }

// --- Items -------------------------------------------------------------------------------------------------------------

VCCoverFlowItem VCCoverFlow::GetItem(int nIndex) const
{
    const auto item = m_items.find(nIndex);
    return item == m_items.end() ? VCCoverFlowItem() : item->second;
}

// A title function, if set, takes precedence over the stored titles. The search passes true for
// bEsperar, painting passes false.
QString VCCoverFlow::GetTitulo(int nIndex, bool bEsperar) const { return m_titulo ? m_titulo(nIndex, bEsperar) : GetItem(nIndex).szTitulo; }

QImage VCCoverFlow::GetImagen(int nIndex) const
{
    const QImage imagen = GetItem(nIndex).imagen;
    return imagen.isNull() ? m_vacia : imagen;
}

// Moves the items from nDesde on by nLugares places and adapts count and selection, without
// emitting currentSelChanged. Inserting 2 items at 3 turns a current index of 3 into 5.
void VCCoverFlow::Desplaza(int nDesde, int nLugares)
{
    std::map<int, VCCoverFlowItem> items;
    // The order of the keys does not change, so each entry can be added at the end of the new map.
    for (auto &[nIndex, item] : m_items)
        items.emplace_hint(items.end(), nIndex + (nIndex >= nDesde ? nLugares : 0), std::move(item));
    m_items = std::move(items);
    // In an empty list index 0 stands for no item, so it must not move when the first items
    // arrive.
    if (m_nCuenta && m_nActual >= nDesde)                 // the current item stays the same
        m_nActual += nLugares;
    m_nCuenta += nLugares;
    m_nActual = qMax(qMin(m_nActual, m_nCuenta - 1), 0);
    update();
}

void VCCoverFlow::InsertItems(int nIndex, int n)
{
    if (n > 0 && nIndex >= 0 && nIndex <= m_nCuenta)
        Desplaza(nIndex, n);
}

void VCCoverFlow::AddItem(QString szTitulo, QImage image)
{
    // The picture is kept at its own size, and with bPedida false SetImageItem never drops it.
    m_items[m_nCuenta++] = {szTitulo, QString(), image, false, false};
    update();
}

void VCCoverFlow::RemoveItemAt(int nIndex)
{
    if (nIndex < 0 || nIndex >= m_nCuenta)
        return;
    // The entry must go first, because the next one takes over its key. Removing item 1 of 5 moves
    // 2, 3 and 4 to 1, 2 and 3. If the current item is removed, its successor becomes current, or
    // the new last one.
    m_items.erase(nIndex);
    Desplaza(nIndex + 1, -1);
}

void VCCoverFlow::RemoveAllItems()
{
    m_items.clear();
    m_nCuenta = m_nActual = 0;
    update();
}

void VCCoverFlow::SetImageItem(int nIndex, QImage const &imagen)
{
    if (nIndex < 0 || nIndex >= m_nCuenta)
        return;
    const int nAlcance = width() / SeparacionCoverFlow + 8;                  // twice the number of pictures visible at each side
    for (auto it = m_items.begin(); it != m_items.end();) {
        VCCoverFlowItem &lejano = it->second;
        // Only pictures delivered through this method are dropped, and they are marked as needed,
        // so that painting asks for them again. At a width of 800, those more than 28 places from
        // the current item go.
        if (lejano.bPedida && qAbs(it->first - m_nActual) > nAlcance)
            lejano = {lejano.szTitulo, lejano.szSubtitulo, QImage(), true, false};
        // An entry that holds nothing any more is erased, which keeps the map small.
        const bool bVacio = lejano.bNecesitaImagen && lejano.imagen.isNull() && lejano.szTitulo.isEmpty() && lejano.szSubtitulo.isEmpty();
        it = bVacio ? m_items.erase(it) : std::next(it);
    }
    // Stored after the cleaning, which would otherwise drop a distant new picture at once.
    VCCoverFlowItem &item = m_items[nIndex];
    const qreal dEscala = devicePixelRatioF();
    // Scaled to device pixels: at a ratio of 2, a size of 200 x 150 gives 400 x 300 pixels, still
    // painted as 200 x 150. A null picture stays null and is shown as the empty one.
    item.imagen = imagen.isNull() ? imagen : imagen.scaled(m_vacia.size() * dEscala, Qt::IgnoreAspectRatio, Qt::SmoothTransformation);
    item.imagen.setDevicePixelRatio(dEscala);
    // Cleared for a null picture too, or each painting would ask for it again.
    item.bNecesitaImagen = false;
    item.bPedida = true;
    GetGirada(nIndex);                                    // rotates it now: the next painting would have to rotate all new ones
    update();
}

void VCCoverFlow::SetTituloItem(int nIndex, QString const &szTitulo, QString const &szSubtitulo)
{
    if (nIndex < 0 || nIndex >= m_nCuenta)
        return;
    m_items[nIndex].szTitulo = szTitulo;
    m_items[nIndex].szSubtitulo = szSubtitulo;
    update();
}

void VCCoverFlow::RenuevaImagenes(int nPrimero, int nUltimo)
{
    // Both ends are included. The old pictures stay in place and go on being painted until new
    // ones arrive.
    for (auto it = m_items.lower_bound(nPrimero); it != m_items.end() && it->first <= nUltimo; ++it)
        it->second.bNecesitaImagen = true;
    update();
}

// --- Selection ---------------------------------------------------------------------------------------------------------

void VCCoverFlow::SelectAtIndex(int nIndex)
{
    // Any index is accepted and limited to the list; an empty list gives 0. The signal is emitted
    // even if the index stays the same.
    const int nAnterior = std::exchange(m_nActual, qMax(qMin(nIndex, m_nCuenta - 1), 0));
    update();
    emit currentSelChanged(m_nActual, nAnterior);
}

void VCCoverFlow::SelectNext()
{
    if (m_nActual + 1 < m_nCuenta)
        SelectAtIndex(m_nActual + 1);
}

void VCCoverFlow::SelectPrevious()
{
    if (m_nActual > 0)
        SelectAtIndex(m_nActual - 1);
}

void VCCoverFlow::Buscar(QString szTxt)
{
    QuitarAcentos(szTxt);
    // Begins after the current item and goes round: with 10 items and 8 current, it tries 9, 0, 1
    // ... 7. Repeating a search therefore leads to the next match.
    for (int nPaso = 1; nPaso < m_nCuenta && !szTxt.isEmpty(); nPaso++) {
        const int nIndex = (m_nActual + nPaso) % m_nCuenta;
        QString szPrincipio = GetTitulo(nIndex, true).left(szTxt.size());
        QuitarAcentos(szPrincipio);
        if (szPrincipio.compare(szTxt, Qt::CaseInsensitive) == 0)
            return SelectAtIndex(nIndex);
    }
}

// --- Painting ----------------------------------------------------------------------------------------------------------

QSize VCCoverFlow::GetSizeActual() const
{
    const QImage imagen = GetImagen(m_nActual);
    return imagen.size() / imagen.devicePixelRatio();
}

// Paints the farthest pictures first. Most pictures at the sides are covered except for a strip, so only that is painted.
void VCCoverFlow::paintEvent(QPaintEvent *)
{
    QPainter painter(this);
    painter.fillRect(rect(), Qt::black);
    if (!m_nCuenta)
        return;
    const QSize size = GetSizeActual();
    // The positions are centres of pictures. y lies a quarter of the picture's height above the
    // middle, which leaves room for the reflection.
    const int nIzquierda = width() / 2 - size.width() / 2, nDerecha = width() / 2 + size.width() / 2, y = height() / 2 - size.height() / 4;
    // At a width of 800 and a picture of 200, nIzquierda is 300 and 7 pictures fit at each side,
    // with centres from x = 20 to 260 on the left.
    const int nPorLado = qMax(nIzquierda, 0) / SeparacionCoverFlow;
    for (int n = qMin(nPorLado, m_nActual); n > 0; n--) {
        const int x = nIzquierda - n * SeparacionCoverFlow;
        // Only the outer half is painted, except for the nearest picture, which is painted whole.
        DrawItemAt(painter, m_nActual - n, {x, y}, n > 1 ? QRect(0, 0, x, height()) : rect());
    }
    for (int n = qMin(nPorLado, m_nCuenta - 1 - m_nActual); n > 0; n--) {
        const int x = nDerecha + n * SeparacionCoverFlow;
        DrawItemAt(painter, m_nActual + n, {x, y}, n > 1 ? QRect(x, 0, width() - x, height()) : rect());
    }
    DrawItemAt(painter, m_nActual, {width() / 2, y}, rect());
    DrawTitulos(painter);
}

// Returns the picture upside down, fading to black. The reflection is opaque, so that it hides the pictures behind it.
static QImage ReflejoDe(QImage const &imagen)
{
    QImage reflejo = imagen.mirrored().convertToFormat(QImage::Format_RGB32);
    // From here on rect() and the gradient count in pixels; with a higher ratio the painter would
    // use other units than the image's height.
    reflejo.setDevicePixelRatio(1);
    QLinearGradient sombra(0, 0, 0, reflejo.height());
    sombra.setColorAt(0, QColor(0, 0, 0, 155));
    sombra.setColorAt(1, Qt::black);
    QPainter(&reflejo).fillRect(reflejo.rect(), sombra);
    return reflejo;
}

// Returns the picture and its reflection below, rotated. offset() of the result is its top
// left corner, relative to the picture's centre.
static QImage GiraConReflejo(QImage const &imagen, int nAngulo, qreal dEscala)
{
    // The turned pictures are made 32 pixels smaller than the one in front.
    const int nMengua = nAngulo ? 32 : 0;
    const QSize size = (imagen.size() / imagen.devicePixelRatio() - QSize(nMengua, nMengua)).expandedTo({1, 1});
    const QRect lugar(QPoint(-size.width() / 2, -size.height() / 2), size), debajo = lugar.translated(0, size.height());
    const QTransform giro = QTransform().rotate(nAngulo, Qt::YAxis);
    // Without this limit, perspective would enlarge a wide picture beyond measure.
    const QRect limite(-size.width(), -size.height(), 2 * size.width(), 4 * size.height());
    const QRect marco = giro.mapRect(lugar | debajo).adjusted(-1, -1, 1, 1) & limite;
    QImage girada(marco.size() * dEscala, QImage::Format_ARGB32_Premultiplied);
    girada.setDevicePixelRatio(dEscala);
    girada.setOffset(marco.topLeft());
    girada.fill(Qt::transparent);
    QPainter painter(&girada);
    painter.setRenderHints(QPainter::SmoothPixmapTransform | QPainter::Antialiasing);
    // Turns about the picture's centre first, then moves the result so that the corner of marco
    // falls on the image's origin.
    painter.setTransform(giro * QTransform::fromTranslate(-marco.x(), -marco.y()));
    painter.drawImage(debajo, ReflejoDe(imagen));
    painter.drawImage(lugar, imagen);
    painter.end();
    return girada;
}

QImage VCCoverFlow::GetGirada(int nIndex)
{
    constexpr int nGiro = 55;
    // -55 degrees on the left, 0 for the current item, 55 on the right; the distance does not
    // matter.
    const int nAngulo = qBound(-1, nIndex - m_nActual, 1) * nGiro;
    const QImage imagen = GetImagen(nIndex);
    // cacheKey() changes with the contents, so a new picture never meets the rotation of an old
    // one. All items without a picture share the rotations of m_vacia.
    const QPair<qint64, int> clave(imagen.cacheKey(), nAngulo);
    if (!m_giradas.contains(clave))
        m_giradas.insert(clave, new QImage(GiraConReflejo(imagen, nAngulo, devicePixelRatioF())));
    return *m_giradas.object(clave);
}

void VCCoverFlow::DrawItemAt(QPainter &painter, int nIndex, QPoint const &centro, QRect const &visible)
{
    // Emitted before GetGirada, so a slot that calls SetImageItem at once has its picture in this
    // same painting.
    if (GetItem(nIndex).bNecesitaImagen)
        emit needImage(nIndex);
    const QImage girada = GetGirada(nIndex);
    painter.save();
    painter.setClipRect(visible);
    painter.drawImage(centro + girada.offset(), girada);
    painter.restore();
}

void VCCoverFlow::DrawTitulos(QPainter &painter) const
{
    const auto escribe = [&](QFont const &fuente, QString const &szTexto, int nDesdeAbajo) {
        painter.setFont(fuente);
        const QString szCorto = painter.fontMetrics().elidedText(szTexto, Qt::ElideRight, width());
        painter.drawText(width() / 2 - painter.fontMetrics().horizontalAdvance(szCorto) / 2, height() - nDesdeAbajo, szCorto);
    };
    painter.setPen(m_color);
    if (m_bTituloVisible)
        escribe(m_fuente, GetTitulo(m_nActual, false), 30);
    // QFontInfo, because pointSize() of the font is -1 if its size is in pixels. Only the family
    // is taken over, so the subtitle is not bold.
    if (m_bSubtituloVisible)
        escribe(QFont(m_fuente.family(), qMax(QFontInfo(m_fuente).pointSize() - 2, 1)), GetItem(m_nActual).szSubtitulo, 15);
}

// --- Mouse and keys ----------------------------------------------------------------------------------------------------

int VCCoverFlow::LadoDe(QPoint const &punto) const
{
    const int nAncho = GetSizeActual().width(), nIzquierda = width() / 2 - nAncho / 2;
    return punto.x() < nIzquierda ? -1 : punto.x() > nIzquierda + nAncho;
}

void VCCoverFlow::mousePressEvent(QMouseEvent *pEvento)
{
    if (!m_nCuenta || pEvento->button() != Qt::LeftButton)
        return QWidget::mousePressEvent(pEvento);
    m_puntoPulsado = pEvento->pos();
    if (LadoDe(m_puntoPulsado) == 0)
        emit pressed(m_nActual);
}

void VCCoverFlow::mouseReleaseEvent(QMouseEvent *pEvento)
{
    if (!m_nCuenta || pEvento->button() != Qt::LeftButton)
        return QWidget::mouseReleaseEvent(pEvento);
    // The point of release decides: the sides move the selection by one, the middle counts as a
    // click.
    switch (LadoDe(pEvento->pos())) {
    case -1: return SelectPrevious();
    case 1: return SelectNext();
    default: emit clicked(m_nActual);
    }
}

void VCCoverFlow::mouseDoubleClickEvent(QMouseEvent *pEvento)
{
    if (!m_nCuenta || pEvento->button() != Qt::LeftButton || LadoDe(pEvento->pos()) != 0)
        return;
    // A slot of doubleClicked may delete this widget, after which m_nActual must not be read.
    const QPointer<VCCoverFlow> este(this);
    emit doubleClicked(m_nActual);
    if (este)
        emit activated(m_nActual);
}

void VCCoverFlow::mouseMoveEvent(QMouseEvent *pEvento)
{
    const bool bLejos = (pEvento->pos() - m_puntoPulsado).manhattanLength() >= QApplication::startDragDistance();
    // The drag must have begun on the current picture, so the point pressed is tested, not the
    // pointer.
    if (m_nCuenta && (pEvento->buttons() & Qt::LeftButton) && bLejos && LadoDe(m_puntoPulsado) == 0)
        emit iniciarDrag(this);
    else
        QWidget::mouseMoveEvent(pEvento);
}

// Moves by one item for each notch of the wheel; with Ctrl, for five notches.
void VCCoverFlow::wheelEvent(QWheelEvent *pEvento)
{
    constexpr int nPorItem = 600;
    const QPoint giro = pEvento->angleDelta();
    // A notch is 120 units: times 5 it makes the 600 of one item, while with Ctrl five notches are
    // needed. The remainder is kept, so a fine wheel sending 30 units moves one item after four
    // events.
    m_nRueda += (giro.y() ? giro.y() : giro.x()) * (pEvento->modifiers() & Qt::ControlModifier ? 1 : 5);
    const int nItems = m_nRueda / nPorItem;
    m_nRueda %= nPorItem;
    if (nItems)
        SelectAtIndex(m_nActual - nItems);
}

void VCCoverFlow::keyPressEvent(QKeyEvent *pEvento)
{
    const bool bControl = pEvento->modifiers() == Qt::ControlModifier;
    // Comes before the test for an empty list, so that a first item can be inserted.
    if (pEvento->key() == Qt::Key_Insert)
        return emit insertPressed(m_nActual);
    // In an empty list every other key is treated like Escape and passed on.
    switch (m_nCuenta ? pEvento->key() : Qt::Key_Escape) {
    case Qt::Key_Return:
    case Qt::Key_Enter: return emit activated(m_nActual);
    case Qt::Key_Delete: return emit deletePressed(m_nActual);
    case Qt::Key_Home: return SelectAtIndex(0);
    case Qt::Key_End: return SelectAtIndex(m_nCuenta - 1);
    case Qt::Key_Left: return bControl ? SelectAtIndex(m_nActual - SaltoCoverFlow) : SelectPrevious();
    case Qt::Key_Right: return bControl ? SelectAtIndex(m_nActual + SaltoCoverFlow) : SelectNext();
    case Qt::Key_PageUp: return SelectAtIndex(m_nActual - SaltoCoverFlow);
    case Qt::Key_PageDown: return SelectAtIndex(m_nActual + SaltoCoverFlow);
    case Qt::Key_Escape: return QWidget::keyPressEvent(pEvento);
    }
    // Compares for Ctrl alone or Alt alone, so characters typed with both, as AltGr may report
    // them, still count as text.
    if (bControl || pEvento->modifiers() == Qt::AltModifier || pEvento->text().isEmpty() || !pEvento->text().at(0).isPrint())
        return QWidget::keyPressEvent(pEvento);
    m_szBuscado += pEvento->text();
    // Each key starts the time again, so the search runs half a second after the last one.
    m_timerBuscar.start();
}
