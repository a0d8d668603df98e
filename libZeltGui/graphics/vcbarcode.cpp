/*
 * Creates barcodes from a table and gives all of them the same drawing tools. Empieza() derives
 * the sizes in pixels from the painter's device and puts the pen position at the top left; the
 * element functions then move it to the right, module by module, and Termina() restores the
 * painter. Symbols only have to supply the sequence of bars and spaces.
 */
#include "vcbarcode.h"
#include <QCoreApplication>
#include <QPainter>

namespace {
struct VCFilaBarCode
{
    char const *pszNombre;
    int nLongitud;
    std::unique_ptr<VCBarCode> (*crea)();
};
}

template <class T> static std::unique_ptr<VCBarCode> Nuevo()
{
    return std::make_unique<T>();
}

// In the order of EMITipoBarCode.
static const VCFilaBarCode aFilasBarCode[] = {
    {QT_TRANSLATE_NOOP("VCBarCode", "Ean13"), 13, Nuevo<VCBarCodeEan13>},
    {QT_TRANSLATE_NOOP("VCBarCode", "Ean8"), 8, Nuevo<VCBarCodeEan8>},
    {QT_TRANSLATE_NOOP("VCBarCode", "UPC"), 12, Nuevo<VCBarCodeUPC>},
    {QT_TRANSLATE_NOOP("VCBarCode", "Code39"), 0, Nuevo<VCBarCode39>},
    {QT_TRANSLATE_NOOP("VCBarCode", "Code39ext"), 0, Nuevo<VCBarCode39Ext>},
    {QT_TRANSLATE_NOOP("VCBarCode", "Interleaved25"), 0, Nuevo<VCBarCodeInterleaved25>},
    {QT_TRANSLATE_NOOP("VCBarCode", "Codabar"), 0, Nuevo<VCBarCodeCodabar>},
    {QT_TRANSLATE_NOOP("VCBarCode", "Code128"), 0, Nuevo<VCBarCode128>},
    {QT_TRANSLATE_NOOP("VCBarCode", "Code11"), 0, Nuevo<VCBarCode11>},
};

std::unique_ptr<VCBarCode> VCBarCode::Crea(EMITipoBarCode tipo)
{
    // A negative type becomes a huge unsigned number, so one comparison rejects both ends.
    const size_t nTipo = size_t(tipo);
    if (nTipo >= std::size(aFilasBarCode))
        return nullptr;
    std::unique_ptr<VCBarCode> pBarCode = aFilasBarCode[nTipo].crea();
    pBarCode->m_nTipo = int(nTipo);
    pBarCode->m_nLongitud = quint8(aFilasBarCode[nTipo].nLongitud);
    return pBarCode;
}

QString VCBarCode::GetDescripcionTipo(int nTipo)
{
    if (nTipo < 0 || nTipo >= int(std::size(aFilasBarCode)))
        return QString();
    return QCoreApplication::translate("VCBarCode", aFilasBarCode[nTipo].pszNombre);
}

bool VCBarCode::IsDatoOK() const
{
    return m_nLongitud == 0 || m_szDato.size() == m_nLongitud;
}

void VCBarCode::Zoom(int nZoom)
{
    m_nModuloMils = quint8(qint64(nZoom) * 12 / 100);
}

void VCBarCode::AjustaResolucion(QPainter *pPainter, QRect const &rect)
{
    QPaintDevice const *pDevice = pPainter->device();
    // Rounds to whole pixels, at least one: 12 mils are (12 * 300 + 500) / 1000 = 4 pixels at 300
    // dpi and 1 pixel at 96 dpi.
    m_nModulo = qMax(1, (m_nModuloMils * pDevice->logicalDpiX() + 500) / 1000);
    m_nAltoLargo = rect.bottom() - rect.top();
    // Short bars end about 1/21 inch higher, 4 pixels at 96 dpi.
    m_nAltoCorto = m_nAltoLargo - pDevice->logicalDpiY() / 21;
    m_lapiz = rect.topLeft();
    m_rect = rect;
}

void VCBarCode::SetLapiz(QPainter *pPainter) const
{
    // The pen is as wide as a module, so that one line draws one module; wide bars are several
    // lines side by side.
    pPainter->setPen(QPen(QBrush(m_color), m_nModulo));
}

void VCBarCode::DrawBar(QPainter *pPainter, bool bLarga)
{
    // Spaces still advance the position and nothing moves it back, so after the first bar that
    // doesn't fit, the later ones are left out too.
    if (m_lapiz.x() + m_nModulo > m_rect.right())
        return;                                                         // doesn't move the pen either
    pPainter->drawLine(m_lapiz, m_lapiz + QPoint(0, bLarga ? m_nAltoLargo : m_nAltoCorto));
    m_lapiz.rx() += m_nModulo;
}

void VCBarCode::Empieza(QPainter *pPainter, QRect const &rect)
{
    // Data must be checked before this call: a return between Empieza() and Termina() would leave
    // the painter's state on its stack.
    AjustaResolucion(pPainter, rect);
    pPainter->save();
    SetLapiz(pPainter);
}

void VCBarCode::Termina(QPainter *pPainter)
{
    pPainter->restore();
}

void VCBarCode::DrawElemento(QPainter *pPainter, bool bBarra, int nModulos, bool bLarga)
{
    for (int n = 0; n < nModulos; n++) {
        if (bBarra)
            DrawBar(pPainter, bLarga);
        else
            m_lapiz.rx() += m_nModulo;
    }
}

void VCBarCode::DrawElementos(QPainter *pPainter, unsigned int nPatron, int nElementos, bool bLarga)
{
    // Even elements are bars. Pattern 0x4 with three elements is 100: a wide bar, a narrow space
    // and a narrow bar, five modules in all.
    for (int n = 0; n < nElementos; n++)
        DrawElemento(pPainter, n % 2 == 0, nPatron >> (nElementos - 1 - n) & 1u ? 3 : 1, bLarga);
}
