/*
 * Lets a test read, evaluate and paint pieces of a report definition without running a whole
 * report. A body of XML goes through Documento() into the director's def, whose data sources are
 * then given to a relation and opened; from there the test itself moves through the records and
 * asks for texts or paints items. These steps share the definition, its error object and the
 * evaluator, so the definition has to be read before the sources are opened. SalidaImagen gives
 * the painting a page in memory and can tell which part of it has ink.
 */
#pragma once
#include "report/data/veradizodatasourcerelation.h"
#include "report/definition/veradizodef.h"
#include "report/definition/veradizosection.h"
#include "report/evaluation/veradizoevaluator.h"
#include "report/files/veradizoxmldefreader.h"
#include "report/files/veradizoxmldefwriter.h"
#include "report/items/veradizofielditem.h"
#include "report/run/veradizoabstractdirector.h"
#include "report/run/veradizooutput.h"
#include <QPainter>

inline QString Documento(QString const &szCuerpo)
{
    return "<VERadizo version='2.20.1' name='prueba' type='report'>" + szCuerpo + "</VERadizo>";
}

inline QString Escrito(VERadizoDef &def)
{
    QString szXml;
    VERadizoXMLDefWriter writer(&szXml);
    writer.setReportDef(&def);
    writer.write();
    return szXml;
}

// A report definition with the minimum that is needed to run it. It opens the data sources and
// moves through them. The test does the rest.
class InformePrueba : public VERadizoAbstractDirector
{
public:
    InformePrueba() { evaluador.setDirector(this); }

    bool Lee(QString const &szCuerpo) { return VERadizoXMLDefReader(&def).read(nullptr, Documento(szCuerpo)); }
    bool Abre() { return relacion.insertDataSources(def.dataSources()) && relacion.open(); }
    bool Abre(QString const &szCuerpo) { return Lee(szCuerpo) && Abre(); }
    QString Error() { return def.error()->errorMsg(); }

    // The cast is unchecked: Item must be the real class of item n, the definition must have a
    // detail, and n must be a valid index.
    template <class Item = VERadizoItem> Item *Elemento(int n = 0) const { return static_cast<Item *>(currentDetail()->items.at(n)); }

    QString Evaluado(QString szTexto)
    {
        evaluador.evaluate(szTexto);
        return szTexto;
    }

    // Returns the text that a label or field prints for the current record, or "-" if it is hidden.
    QString Impreso(int n = 0)
    {
        Elemento(n)->updateValue(nullptr, &evaluador);
        return evaluador.evaluatePrintWhen(Elemento(n)) ? Elemento<VERadizoLabelItem>(n)->printableText() : "-";
    }

    QStringList EnCadaFila(std::function<QString()> const &texto)
    {
        // The function runs before the first move, so there is at least one text even if the
        // source is empty. The limit of 1000 ends the loop if nextRecord() keeps returning true.
        QStringList aszTextos;
        do
            aszTextos.append(texto());
        while (aszTextos.size() < 1000 && nextRecord(nullptr));
        return aszTextos;
    }

    void Pinta(VERadizoSection *pSeccion, VERadizoOutput *pSalida, QPointF const &origen = {})
    {
        for (VERadizoItem *pItem : qAsConst(pSeccion->items)) {
            pItem->updateValue(pSalida, &evaluador);
            if (!evaluador.evaluatePrintWhen(pItem))
                continue;
            // Section size and director are filled in before adjustSize() and paint(), since no
            // running report does it here.
            pItem->itemData()->sectionMetricSize = QSizeF(def.option()->purePageSize().width(), pSeccion->height);
            pItem->itemData()->director = this;
            pItem->adjustSize(pSalida);
            pItem->paint(pSalida, origen);
        }
    }

    // These seven numbers all differ, so a printed value shows which method it came from.
    int pageNum() const override { return 2; }
    int globalPageNum() const override { return 12; }
    int pageCount() const override { return 3; }
    int reportNumber() const override { return 4; }
    int reportCount() const override { return 5; }
    int numForceCopies() const override { return 6; }
    int currentForceCopy() const override { return 1; }
    int currentRow() const override { return nFila; }
    VERadizoEvaluator *evaluator() const override { return const_cast<VERadizoEvaluator *>(&evaluador); }
    VERadizoSection *currentDetail() const override { return def.details().value(0); }
    VERadizoDataSource *currentDataSource() const override { return currentDetail() ? currentDetail()->dataSource : nullptr; }
    bool isRenderingDetail() const override { return bEnDetalle; }
    bool flag(Flags which) const override { return which == Finished && bTerminado; }
    void finish() override { bTerminado = true; }
    void fatalError(QString const &message) override { def.error()->setError(message); }
    void expressionFailed(QString const &where, QString const &error) override { aszFallos.append(where + ": " + error); }
    QPointF paintPosMM() const override { return {}; }
    void setPaintPosY(double) override { }
    double bottomYPosMM() const override { return 100; }
    int currentPageStatus() const override { return PageInRange; }
    void pageBreak(bool, bool) override { }

    bool openDataSource(VERadizoDataSource *source) override
    {
        // The handler is set before evaluate() and open(), so that their errors can reach
        // def.error(), which Error() reads.
        source->setErrorHandler(def.error());
        source->evaluate(&evaluador);
        if (!source->open())
            return false;
        // The result is not used: an open source without records also counts as success.
        source->first();
        return true;
    }

    bool nextRecord(VERadizoDataSource *source) override
    {
        // Null stands for the source of the first detail, which is how EnCadaFila() calls it.
        // nFila grows only if there was a next record.
        const bool bHay = relacion.nextRecord(source ? source : currentDataSource());
        nFila += bHay;
        return bHay;
    }

    void updateCurrentDetailItems() override
    {
        for (VERadizoItem *pItem : qAsConst(currentDetail()->items))
            pItem->updateValue(nullptr, &evaluador);
    }

    void updateVariables() override
    {
        for (VERadizoVariable *pVariable : def.orderedVariables())
            evaluador.evaluateVariable(pVariable);
    }

    // Must stay before evaluador and relacion: members are built in this order, and the evaluator
    // takes the address of def.
    VERadizoDef def;
    VERadizoEvaluator evaluador {&def};
    VERadizoDataSourceRelation relacion {this};
    int nFila = 0;
    bool bEnDetalle = false;
    bool bTerminado = false;
    QStringList aszFallos;                              // errors in expressions
};

// An output with one white A4 page. At 254 dpi one millimetre is ten pixels.
class SalidaImagen : public VERadizoOutput
{
public:
    explicit SalidaImagen(int nDpi = 254)
    {
        // The image size comes from scale(), so the resolution is set before it. With 254 dpi the
        // page has 2100 x 2970 pixels and 10000 dots per metre.
        setOutput(Image);
        setResolution(nDpi);
        imagen = QImage(scale()->mmToSize({210, 297}).toSize(), QImage::Format_RGB32);
        imagen.setDotsPerMeterX(qRound(nDpi / 0.0254));
        imagen.setDotsPerMeterY(qRound(nDpi / 0.0254));
        imagen.fill(Qt::white);
        setPainter(new QPainter(&imagen));
    }
    // The painter draws on imagen, which is destroyed before the base class, so it has to be
    // deleted here.
    ~SalidaImagen() override { deletePainter(); }

    bool setup() override { return true; }
    void cleanup() override { }
    void begin() override { }
    void end() override { }
    void newPage() override { painter()->fillRect(imagen.rect(), Qt::white); }
    QPaintDevice *device() const override { return const_cast<QImage *>(&imagen); }
    void renderItem(VERadizoItem *, QRectF const &rect) override { aEntregados.append(rect); }

    // Returns the smallest rectangle that contains everything painted.
    QRect Pintado() const
    {
        QRect pintado;
        for (int y = 0; y < imagen.height(); y++) {
            // In Format_RGB32 white is 0xffffffff. The row is trimmed from the right and then from
            // the left: ink at x = 3 to 5 leaves pFin at 6 and pTinta at 3, a rectangle 3 wide. A
            // white row adds nothing, and a white page gives a null rectangle.
            const auto *pInicio = reinterpret_cast<const QRgb *>(imagen.constScanLine(y));
            const auto *pFin = pInicio + imagen.width();
            while (pFin > pInicio && pFin[-1] == 0xffffffff)
                pFin--;
            const auto *pTinta = pInicio;
            while (pTinta < pFin && *pTinta == 0xffffffff)
                pTinta++;
            if (pTinta < pFin)
                pintado |= QRect(int(pTinta - pInicio), y, int(pFin - pTinta), 1);
        }
        return pintado;
    }

    QImage imagen;
    QVector<QRectF> aEntregados;
};
