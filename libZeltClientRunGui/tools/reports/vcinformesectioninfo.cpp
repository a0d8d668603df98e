/*
 * Lays out one section of a report for the current record, splits it over pages and paints it.
 * Item rectangles start as copies of the plan's, and CalcularRectVariablesItems makes them higher
 * where a text needs it; PartirSeccion then cuts off what doesn't fit, and print paints what is
 * left at the section's position. The growth has to come before the split, which recognizes a
 * grown section by comparing it with the plan. The plan's rectangles stay unchanged and decide
 * which item is below which. Texts are calculated again in each step, so the list must stay on the
 * same record from measuring to painting.
 */
#include "vcinformesectioninfo.h"
#include "catalogue/genericos.h"
#include "formula/vcvalorformula.h"
#include "graphics/vcdrawer.h"
#include "model/values/vccampoobjeto.h"
#include "model/values/vcimagen.h"
#include "planinforme.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vcregistro.h"
#include "records/vcclientficha.h"
#include "textoinforme.h"
#include "textorico.h"
#include <QAbstractTextDocumentLayout>
#include <QPainter>
#include <QTextBlock>
#include <QTextDocument>
#include <algorithm>

VCInformeSectionInfo::VCInformeSectionInfo(VCPlanSeccionInforme const &plan, VCProcesadorListaClient &lista, QPaintDevice *pDevice)
    : m_plan(plan)
    , m_rect(QPoint(0, 0), plan.size)
    , m_lista(lista)
    , m_pDevice(pDevice)
{
    m_items.reserve(plan.controles.size());
    // Each item points to an element of plan.controles, so the plan must outlive the section and
    // its container mustn't reallocate.
    for (VCPlanControlInforme const &control : plan.controles)
        m_items.push_back({&control, control.rect});
}

// Builds the rest of a split section. It begins with the position and full height of the original;
// PartirSeccion corrects the height afterwards.
VCInformeSectionInfo::VCInformeSectionInfo(VCInformeSectionInfo const &otra, std::vector<VCInformeItemInfo> items)
    : m_plan(otra.m_plan)
    , m_rect(otra.m_rect)
    , m_items(std::move(items))
    , m_lista(otra.m_lista)
    , m_pDevice(otra.m_pDevice)
{
}

// The index counts the items of this section, not the controls of the plan; after a split the two
// can differ. A control without a formula shows its name as fixed text.
QString VCInformeSectionInfo::CalcularContenidoItem(int n) const
{
    VCPlanControlInforme const &control = *m_items[size_t(n)].m_pControl;
    return control.pContenido ? m_lista.CalcularValor(*control.pContenido).GetTexto() : control.szNombre;
}

// --- Variable heights --------------------------------------------------------------------------------------------------

int VCInformeSectionInfo::GetAltoNecesario(int n) const
{
    VCPlanControlInforme const &control = *m_items[size_t(n)].m_pControl;
    const int nAncho = m_items[size_t(n)].m_rect.width();
    if (control.eTipo == EMITipoControlInforme::Texto) {
        const VCTextoInforme texto(CalcularContenidoItem(n), control.font, m_pDevice, control.nAlineamiento, nAncho);
        return texto.GetAlto(0, texto.GetNumeroLineas() - 1);
    }
    return int(CreaDocumento(n)->size().height());
}

std::unique_ptr<QTextDocument> VCInformeSectionInfo::CreaDocumento(int n) const
{
    auto pDocumento = std::make_unique<VCDocumentoRico>();
    // With the target device set, the fonts are measured in its dots, so that the height of the
    // document can be compared with the item rectangles.
    pDocumento->documentLayout()->setPaintDevice(m_pDevice);
    pDocumento->setHtml(CalcularContenidoItem(n));
    pDocumento->setTextWidth(m_items[size_t(n)].m_rect.width());
    return pDocumento;
}

void VCInformeSectionInfo::CalcularRectVariablesItems()
{
    for (int n = 0; n < int(m_items.size()); n++) {
        if (!m_items[size_t(n)].m_pControl->bAlturaVariable)
            continue;
        // Items only grow: a text shorter than its control leaves the rectangle as designed. If an
        // item of height 40 needs 55, nFalta is 15 and a section of height 100 becomes 115.
        const int nFalta = GetAltoNecesario(n) - m_items[size_t(n)].m_rect.height();
        if (nFalta > 0) {
            CambiarAlturaItemMoverAfectados(n, nFalta);
            m_rect.setHeight(m_rect.height() + nFalta);   // the growth of items side by side is added up
        }
    }
}

// Adds the items below item n, and those below them. Their positions in the design decide.
void VCInformeSectionInfo::GetItemsAfectadosPor(int n, std::vector<int> &afectados) const
{
    // An item is affected if it shares columns with item n and starts at its bottom or lower. With
    // item n at columns 0 to 99 and bottom 19, a control at left 50 and top 19 counts, but one at
    // left 100 or top 18 doesn't. Current rectangles would give other answers once items have
    // moved.
    const QRect rect = m_items[size_t(n)].m_pControl->rect;
    for (int i = 0; i < int(m_items.size()); i++) {
        const QRect otro = m_items[size_t(i)].m_pControl->rect;
        if (i == n || rect.left() > otro.right() || otro.left() > rect.right() || otro.top() < rect.bottom()
            || std::find(afectados.begin(), afectados.end(), i) != afectados.end())
            continue;
        // Entered before the recursion, so that an item is listed once and controls that are below
        // each other can't recurse forever.
        afectados.push_back(i);
        GetItemsAfectadosPor(i, afectados);
    }
}

void VCInformeSectionInfo::CambiarAlturaItemMoverAfectados(int n, int nDelta)
{
    VCInformeItemInfo &item = m_items[size_t(n)];
    item.m_rect.setBottom(item.m_rect.bottom() + nDelta);
    std::vector<int> afectados;
    GetItemsAfectadosPor(n, afectados);
    for (int i : afectados) {
        if (i == n)                                       // controls without height can be below each other
            continue;
        VCInformeItemInfo &afectado = m_items[size_t(i)];
        // Keeps the designed distance. If item n was designed with bottom 19 and the other with
        // top 30, and item n now ends at 34, the new top is 30 - 19 + 34 = 45.
        const int nTope = afectado.m_pControl->rect.top() - item.m_pControl->rect.bottom() + item.m_rect.bottom();
        // When growing, items only move down, so one that another item has pushed further stays
        // there. When shrinking, they have to follow upwards.
        if (nDelta < 0 || afectado.m_rect.top() < nTope)
            afectado.m_rect.moveTop(nTope);
    }
}

// --- Over several pages ------------------------------------------------------------------------------------------------

int VCInformeSectionInfo::GetFondo() const
{
    int nFondo = 0;
    // QRect::bottom() is the last row inside, hence the 1: top 10 and height 20 give bottom 29 and
    // a result of 30. Without items the result is 0.
    for (VCInformeItemInfo const &item : m_items)
        nFondo = qMax(nFondo, item.m_rect.bottom() + 1);
    return nFondo;
}

// Returns the lowest position up to nHasta that doesn't cut through a line of text.
static int GetCorte(QTextDocument const &documento, int nHasta)
{
    qreal dCorte = nHasta;
    // Repeats because moving the cut up to the top of one line can make it cross another, for
    // example in a neighbouring table cell. It ends because each move makes dCorte smaller.
    for (bool bSube = true; bSube;) {
        bSube = false;
        for (QTextBlock bloque = documento.begin(); bloque.isValid(); bloque = bloque.next()) {
            const qreal dBloque = documento.documentLayout()->blockBoundingRect(bloque).top();
            for (int n = 0; n < bloque.layout()->lineCount(); n++) {
                // Line positions are relative to their block, so the top of the block is added.
                const QRectF linea = bloque.layout()->lineAt(n).rect().translated(0, dBloque);
                const qreal dRoce = linea.height() / 8;       // tolerance, because lines touch each other
                // For a cut at 100 and a line from 90 to 110 the tolerance is 2.5, so the line is
                // cut and dCorte becomes 90. A line from 70 to 90 then only touches the cut and
                // stays above it.
                if (linea.top() + dRoce < dCorte && linea.bottom() - dRoce > dCorte) {
                    dCorte = linea.top();
                    bSube = true;
                }
            }
        }
    }
    return int(dCorte);
}

// Splits an item between two lines. False: it can't be split, or not even one line fits.
bool VCInformeSectionInfo::PartirItem(VCInformeItemInfo &item, int n, int nAlto, bool bEntera, VCInformeItemInfo &resto) const
{
    VCPlanControlInforme const &control = *item.m_pControl;
    // On a whole page a text with variable height is split even if its control doesn't allow it,
    // because the next page would offer no more room.
    const bool bDeTodosModos = bEntera && control.bAlturaVariable;
    if (control.eTipo == EMITipoControlInforme::Texto && (control.bPuedePartirse || bDeTodosModos)) {
        const VCTextoInforme texto(CalcularContenidoItem(n), control.font, m_pDevice, control.nAlineamiento, item.m_rect.width());
        const int nUltima = texto.GetUltimaQueCabe(item.m_nPrimeraLinea, nAlto);
        if (nUltima < item.m_nPrimeraLinea)
            return false;
        resto.m_nPrimeraLinea = nUltima + 1;
        resto.m_nAltoConsumido = texto.GetAlto(item.m_nPrimeraLinea, nUltima);
        item.m_nUltimaLinea = nUltima;
    } else if (control.eTipo == EMITipoControlInforme::TextoEnriquecido && bDeTodosModos) {
        // Positions also refer to the whole document. With m_nDesde 200 and nAlto 100 the cut is
        // sought at 300; if it is found at 290, the rest begins there and 90 have been consumed.
        const int nCorte = GetCorte(*CreaDocumento(n), item.m_nDesde + nAlto);
        if (nCorte <= item.m_nDesde)
            return false;
        resto.m_nDesde = nCorte;
        resto.m_nAltoConsumido = nCorte - item.m_nDesde;
    } else {
        return false;
    }
    // Only the part that stays gets its final height here. The rest keeps the full height until
    // PartirSeccion subtracts m_nAltoConsumido.
    item.m_rect.setHeight(resto.m_nAltoConsumido);
    return true;
}

std::unique_ptr<VCInformeSectionInfo> VCInformeSectionInfo::PartirSeccion(int nAlto, bool bEntera)
{
    // A section that the plan doesn't allow to be split is still split if its texts have made it
    // higher than designed and a whole page isn't enough.
    const bool bCrecida = m_rect.height() > m_plan.size.height();
    if (!m_plan.bPuedePartirse && !(bEntera && bCrecida))
        return nullptr;
    std::vector<VCInformeItemInfo> quedan, siguen;
    for (int n = 0; n < int(m_items.size()); n++) {
        VCInformeItemInfo item = m_items[size_t(n)], resto = item;
        // An item with top 80 and height 20 has bottom 99 and so just fits in a height of 100.
        if (item.m_rect.bottom() < nAlto) {
            quedan.push_back(item);
        } else if (PartirItem(item, n, nAlto - item.m_rect.top(), bEntera, resto)) {
            quedan.push_back(item);
            siguen.push_back(resto);
        } else {
            // PartirItem changes nothing when it fails, so the item goes to the next page whole.
            siguen.push_back(item);
        }
    }
    // Nothing has been changed yet, so the caller still has the complete section.
    if (quedan.empty())
        return nullptr;

    std::unique_ptr<VCInformeSectionInfo> pResto(new VCInformeSectionInfo(*this, std::move(siguen)));
    m_items = std::move(quedan);
    const int nAltoAntes = m_rect.height();
    m_rect.setHeight(GetFondo());

    // Moves the rest up to its highest item. Starting with the full height gives a rest without
    // items the height 0.
    int nSube = nAltoAntes;
    for (VCInformeItemInfo const &item : pResto->m_items)
        nSube = qMin(nSube, item.m_rect.top());
    for (VCInformeItemInfo &item : pResto->m_items)
        item.m_rect.translate(0, -nSube);
    // If a text with top 50 and height 250 fills a section of height 300 and is split at 200,
    // nSube is 50 and nAltoResto 250. The 150 already printed are subtracted below, which leaves
    // 100.
    int nAltoResto = nAltoAntes - nSube;
    for (int n = 0; n < int(pResto->m_items.size()); n++) {
        VCInformeItemInfo &item = pResto->m_items[size_t(n)];
        // Set back to 0, because an item that a later split passes on whole would otherwise shrink
        // a second time.
        if (const int nConsumido = std::exchange(item.m_nAltoConsumido, 0)) {
            pResto->CambiarAlturaItemMoverAfectados(n, -nConsumido);
            nAltoResto -= nConsumido;
        }
    }
    pResto->m_rect.setHeight(qMax(nAltoResto, pResto->GetFondo()));          // GetFondo(): if texts side by side were split
    return pResto;
}

// --- Painting ----------------------------------------------------------------------------------------------------------

void VCInformeSectionInfo::print(QPainter *pPainter) const
{
    for (int n = 0; n < int(m_items.size()); n++) {
        VCPlanControlInforme const &control = *m_items[size_t(n)].m_pControl;
        // Visibility is decided only when painting, so a hidden control keeps its space in the
        // layout.
        if (!control.pVisible || m_lista.CalcularValor(*control.pVisible).EsCierto())
            PintaItem(pPainter, n, m_items[size_t(n)].m_rect.translated(m_rect.topLeft()));
    }
}

static QImage ImagenDeCampo(VCProcesadorListaClient const &lista, VCMapObjeto const *pControl)
{
    if (!TieneCampoDibujoControlInforme(pControl))
        return QImage();
    VCIdentificadorPrimario idCampo;
    VCFicha const *pFicha = lista.GetClientFicha()->LoadCampoObjeto(GetCampoDibujoControlInforme(pControl).GetTextoCompacto().mid(1), idCampo);
    // If the record or the field isn't found, the result is a null image.
    VCCampoObjeto const *pObjeto = pFicha ? pFicha->m_pRegistro->GetCampoObjeto(idCampo) : nullptr;
    return pObjeto ? pObjeto->GetImage() : QImage();
}

void VCInformeSectionInfo::PintaItem(QPainter *pPainter, int n, QRect const &rect) const
{
    VCInformeItemInfo const &item = m_items[size_t(n)];
    VCPlanControlInforme const &control = *item.m_pControl;
    // Sets the control's colours, paints, and puts back the painter's previous ones, so that the
    // next control isn't affected.
    const auto conColores = [&](auto dibuja) {
        QPen lapiz;
        QBrush fondo;
        Qt::BGMode eFondo = Qt::TransparentMode;
        VCDrawer::SetColores(pPainter, control.lapiz, control.fondo, control.eFondo, &lapiz, &fondo, &eFondo);
        dibuja();
        VCDrawer::SetColores(pPainter, lapiz, fondo, eFondo);
    };
    switch (control.eTipo) {
    case EMITipoControlInforme::Texto:
        conColores([&] {
            // A split text is bounded by its line numbers, so it gets no height limit. An unsplit
            // one is limited to its rectangle.
            const int nAlto = item.m_nPrimeraLinea || item.m_nUltimaLinea >= 0 ? std::numeric_limits<int>::max() : rect.height();
            VCTextoInforme(CalcularContenidoItem(n), control.font, m_pDevice, control.nAlineamiento, rect.width(), nAlto)
                .Dibuja(pPainter, rect, item.m_nPrimeraLinea, item.m_nUltimaLinea);
        });
        break;
    case EMITipoControlInforme::TextoEnriquecido:
        // A later part is painted by moving the whole document up: with m_nDesde 290 and top 50 it
        // begins at -240, and parte marks the area of this part.
        if (const QRectF parte(rect); item.m_nDesde)
            VCDrawer::DrawTextDocument(pPainter, CalcularContenidoItem(n), rect.adjusted(0, -item.m_nDesde, 0, 0), &parte);
        else
            VCDrawer::DrawTextDocument(pPainter, CalcularContenidoItem(n), rect);
        break;
    case EMITipoControlInforme::DibujoEstatico:
        if (VCImagen const *pImagen = GetImagenDibujoControlInforme(control.pControl))
            VCDrawer::DrawImage(pPainter, rect, GetAspectoDibujoControlInforme(control.pControl), pImagen->GetImage());
        break;
    case EMITipoControlInforme::CampoObjetoDibujo:
        VCDrawer::DrawImage(pPainter, rect, GetAspectoDibujoControlInforme(control.pControl), ImagenDeCampo(m_lista, control.pControl));
        break;
    case EMITipoControlInforme::Figura: {
        // Line widths are in dots of the designer's screen. With this width they would be invisible on paper.
        const int nLinea = GetLineaSizeControlInforme(control.pControl);
        // A line width of 2 at 1200 dpi becomes 25 dots. Widths above 0 give at least 1 dot, and 0
        // is passed on as it is.
        pPainter->save();
        VCDrawer::DrawFigura(pPainter, GetTipoDeFiguraControlInforme(control.pControl), rect, control.lapiz.color(), control.fondo.color(),
                             nLinea ? qMax(1, qRound(nLinea * m_pDevice->logicalDpiX() / 96.0)) : 0);
        pPainter->restore();
        break;
    }
    case EMITipoControlInforme::CodigoDeBarras:
        conColores([&] {
            VCDrawer::DrawBarCode(pPainter, GetTipoBarCodeControlInforme(control.pControl), GetZoomControlInforme(control.pControl),
                                  CalcularContenidoItem(n), rect);
        });
        break;
    case EMITipoControlInforme::SubInforme:
    case EMITipoControlInforme::SecuenciaDeEscape:
        break;                                            // print nothing
    }
}
