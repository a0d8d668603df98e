/*
 * Brings back the earlier or later state of the picture for Qt's undo stack. A step stores the
 * state that the picture isn't in: the whole picture, some squares, or no pixels if an inverse
 * operation exists. Undo and redo run the same code, which exchanges the stored pixels with the
 * current ones and so prepares the step for the opposite direction. A table gives the text, icon
 * and kind of data for an operation.
 */
#include "vcimageeditoroperacion.h"
#include "shell/vcgestorrecursos.h"
#include "vcimageeditorcanvas.h"
#include <cstring>

using InfoDeshacer = VCImageEditorOperacion::ETipoInfoDeshacer;

// The value of EOperacionImagen is the index, so both lists need the same order. The texts are
// only marked here; the constructor translates them.
static const struct {
    char const *pszDescripcion;
    char const *pszIcono;
    InfoDeshacer eTipo;
} aOperacionesImagen[] = {
    {QT_TRANSLATE_NOOP("QObject", "ninguna"), nullptr, InfoDeshacer::eSinInfo},
    {QT_TRANSLATE_NOOP("QObject", "lapiz"), "ti_lapiz", InfoDeshacer::eTrozos},
    {QT_TRANSLATE_NOOP("QObject", "pincel"), "ti_pincel", InfoDeshacer::eTrozos},
    {QT_TRANSLATE_NOOP("QObject", "rellenar con color"), "ti_vaso", InfoDeshacer::eTrozos},
    {QT_TRANSLATE_NOOP("QObject", "goma de borrar"), "ti_goma", InfoDeshacer::eTrozos},
    {QT_TRANSLATE_NOOP("QObject", "rectangulo"), "ti_rect", InfoDeshacer::eTrozos},
    {QT_TRANSLATE_NOOP("QObject", "importar imagen"), "tg_abrir", InfoDeshacer::eImagenEntera},
    {QT_TRANSLATE_NOOP("QObject", "cambiar formato"), nullptr, InfoDeshacer::eImagenEntera},
    {QT_TRANSLATE_NOOP("QObject", "cambiar propiedades"), "tg_propiedades", InfoDeshacer::eImagenEntera},
    {QT_TRANSLATE_NOOP("QObject", "espejo horizontal"), "ti_mirrorh", InfoDeshacer::eInversa},
    {QT_TRANSLATE_NOOP("QObject", "espejo vertical"), "ti_mirrorv", InfoDeshacer::eInversa},
    {QT_TRANSLATE_NOOP("QObject", "girar 90 grados a la izquierda"), "ti_girarleft", InfoDeshacer::eInversa},
    {QT_TRANSLATE_NOOP("QObject", "girar 90 grados a la derecha"), "ti_girarright", InfoDeshacer::eInversa},
    {QT_TRANSLATE_NOOP("QObject", "pegar imagen"), "tg_pegar", InfoDeshacer::eImagenEntera},
    {QT_TRANSLATE_NOOP("QObject", "cortar imagen"), "tg_cortar", InfoDeshacer::eImagenEntera},
};
// Compares lengths, not order. An operation added after eCortar needs a change here too.
static_assert(std::size(aOperacionesImagen) == VCImageEditorOperacion::eCortar + 1);

VCImageEditorOperacion::VCImageEditorOperacion(VCImageEditorCanvas *pCanvas, EOperacionImagen eOperacion, ETipoInfoDeshacer eTipo,
                                               QVector<Trozo> const &trozos)
    : QUndoCommand(QObject::tr(aOperacionesImagen[eOperacion].pszDescripcion))
    , m_pCanvas(pCanvas)
    , m_eOperacion(eOperacion)
    , m_eTipo(eTipo)
    , m_trozos(trozos)
{
    if (eTipo == eImagenEntera)
        m_entera = *pCanvas->GetImagen();
}

VCImageEditorOperacion *VCImageEditorOperacion::Duplica() const
{
    auto *pOtra = new VCImageEditorOperacion(m_pCanvas, m_eOperacion, m_eTipo, m_trozos);
    // The constructor has just saved the canvas's current picture if the step is of that kind;
    // this puts the stored one in its place.
    pOtra->m_entera = m_entera;
    return pOtra;
}

InfoDeshacer VCImageEditorOperacion::CalculaTipoInfoDeshacer(EOperacionImagen eOperacion)
{
    return aOperacionesImagen[eOperacion].eTipo;
}

QString VCImageEditorOperacion::GetIconoOperacion() const
{
    char const *pszIcono = aOperacionesImagen[m_eOperacion].pszIcono;
    return pszIcono ? GetGestorRecursos()->GetPathResource(QLatin1String(pszIcono), 0) : QString();
}

qint64 VCImageEditorOperacion::GetBytes() const
{
    qint64 nBytes = m_entera.GetImage().sizeInBytes();
    for (Trozo const &trozo : m_trozos)
        nBytes += trozo.pixeles.sizeInBytes();
    return nBytes;
}

// Copies the stored pixels themselves: QPainter would round translucent ones, and can't draw in a picture with a palette.
static void PonTrozo(QImage &imagen, VCImageEditorOperacion::Trozo const &trozo)
{
    const QImage pixeles = trozo.pixeles.convertToFormat(imagen.format(), imagen.colorTable());
    // Clips at the right and bottom: a square 64 wide at x = 64 in a picture 100 wide writes 36
    // columns. The source is read from its first pixel, so lugar must not be negative.
    const QRect rect = QRect(trozo.lugar, pixeles.size()) & imagen.rect();
    // A depth of 32 gives 4 and one of 8 gives 1, for memcpy(). A depth of 1 gives 0 and selects
    // setPixel(), as pixels then share bytes.
    const size_t nBytes = size_t(imagen.depth() / 8);
    for (int y = 0; y < rect.height(); y++) {
        if (nBytes)
            std::memcpy(imagen.scanLine(rect.y() + y) + size_t(rect.x()) * nBytes, pixeles.constScanLine(y), size_t(rect.width()) * nBytes);
        for (int x = 0; !nBytes && x < rect.width(); x++)
            imagen.setPixel(rect.x() + x, rect.y() + y, uint(pixeles.pixelIndex(x, y)));
    }
}

void VCImageEditorOperacion::redo()
{
    // QUndoStack::push() calls redo() at once, when the step must not touch the picture. That's
    // why m_bHecha starts as true.
    if (!m_bHecha)
        AplicaOperacion();
}

void VCImageEditorOperacion::AplicaOperacion()
{
    VCImagen &imagen = *m_pCanvas->GetImagen();
    if (m_eTipo == eImagenEntera)
        std::swap(imagen, m_entera);
    else if (m_eTipo == eInversa)
        AplicaInversa();
    for (Trozo &trozo : m_trozos) {
        // Squares must not overlap. For a shared pixel, old O and new N, undo would leave N in the
        // first square and O in the second; redo, in the same order, would end with O.
        QImage actuales = imagen.GetImage().copy({trozo.lugar, trozo.pixeles.size()});
        PonTrozo(imagen.GetImage(), trozo);
        trozo.pixeles = std::move(actuales);
    }
    // Must come after AplicaInversa(), which finds the direction from the old value.
    m_bHecha = !m_bHecha;
    m_pCanvas->UpdateImagen();
}

// A mirror is its own inverse. A rotation depends on the direction: undoing eGirarIzquierda
// compares true == true and turns by 90, redoing it turns by -90. For eGirarDerecha, undo compares
// false == true and turns by -90.
void VCImageEditorOperacion::AplicaInversa()
{
    if (m_eOperacion == eEspejoHorizontal)
        m_pCanvas->mirrorHorizontal(false);
    else if (m_eOperacion == eEspejoVertical)
        m_pCanvas->mirrorVertical(false);
    else
        m_pCanvas->rotar((m_eOperacion == eGirarIzquierda) == m_bHecha ? 90 : -90, false);
}
