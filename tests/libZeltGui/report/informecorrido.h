#pragma once
#include "report/run/veradizo.h"
#include "report/run/veradizooutput.h"
#include <QFile>
#include <QPaintEngine>
#include <QProcess>
#include <QScopeGuard>
#include <QStandardItemModel>
#include <csignal>
#include <sys/resource.h>

// An output that records the texts of each page, in the order in which they are drawn, and
// their positions. One millimetre is ten pixels.
class Grabadora : public VERadizoOutput
{
public:
    struct Texto {
        QString szTexto;
        QPointF base;                                   // mm
        double dAncho;
    };

    Grabadora()
    {
        setOutput(Image);
        setResolution(254);
        setAutoDelete(false);
    }
    ~Grabadora() override { deletePainter(); }

    bool setup() override { return true; }
    void cleanup() override { }
    void begin() override
    {
        setPainter(new QPainter(&m_papel));
        newPage();
    }
    void end() override { deletePainter(); }
    void newPage() override { m_papel.aPaginas.append(QVector<Texto>()); }
    QPaintDevice *device() const override { return const_cast<Papel *>(&m_papel); }

    QVector<QVector<Texto>> const &Paginas() const { return m_papel.aPaginas; }
    int Fondos() const { return m_papel.nRectangulos; }

    // Returns all texts as "a b | c", with blanks between texts and bars between pages.
    QString Todo() const
    {
        QStringList aszPaginas;
        for (QVector<Texto> const &pagina : Paginas()) {
            QStringList aszTextos;
            for (Texto const &texto : pagina)
                aszTextos.append(texto.szTexto);
            aszPaginas.append(aszTextos.join(' '));
        }
        return aszPaginas.join(" | ").simplified();
    }

private:
    struct Papel : QPaintDevice, QPaintEngine {
        Papel() : QPaintEngine(AllFeatures) { }
        QPaintEngine *paintEngine() const override { return const_cast<Papel *>(this); }
        int metric(PaintDeviceMetric cual) const override
        {
            if (cual >= PdmDevicePixelRatio)
                return cual == PdmDevicePixelRatio ? 1 : int(devicePixelRatioFScale());
            return cual >= PdmDpiX ? 254 : 9000;
        }
        bool begin(QPaintDevice *) override { return true; }
        bool end() override { return true; }
        void updateState(QPaintEngineState const &) override { }
        void drawPixmap(QRectF const &, QPixmap const &, QRectF const &) override { }
        void drawPath(QPainterPath const &) override { }
        void drawPolygon(QPointF const *, int, PolygonDrawMode) override { }
        void drawRects(QRectF const *, int n) override { nRectangulos += n; }
        void drawTextItem(QPointF const &p, QTextItem const &texto) override
        {
            QTransform const &escala = painter()->transform();
            aPaginas.last().append({texto.text(), escala.map(p) / 10, texto.width() * escala.m11() / 10});
        }
        Type type() const override { return User; }

        QVector<QVector<Texto>> aPaginas;
        int nRectangulos = 0;
    } m_papel;
};

// Parts of report definitions. The page has 100 x 60 mm with margins of 5 mm, so five bands of 10 mm fill it.
namespace Pieza {

inline QString Campo(QString const &szPlantilla, QString const &szAtributos = {})
{
    return "<field ftype='tpl' width='90' height='8' " + szAtributos + ">" + szPlantilla.toHtmlEscaped() + "</field>";
}

inline QString Banda(QString const &szElemento, QString const &szPlantilla, QString const &szAtributos = "height='10'")
{
    return "<" + szElemento + " " + szAtributos + ">" + Campo(szPlantilla) + "</" + szElemento + ">";
}

inline QString Grupo(QString const &szColumna, QString const &szBandas, QString const &szAtributos = {})
{
    return "<group id='" + szColumna + "' groupExp='" + szColumna + "' " + szAtributos + ">" + szBandas + "</group>";
}

inline QString Detalle(QString const &szItems, QString const &szGrupos = {}, QString const &szAtributos = "height='10' datasource='d'")
{
    return "<detail " + szAtributos + "><items>" + szItems + "</items><groups>" + szGrupos + "</groups></detail>";
}

// Returns a report definition. Its source "d" has the columns g, h, n and v. The variables are sums of v, and a count.
inline QString Informe(QString const &szBandas, QString const &szDetalles, QString const &szOpciones = {}, QString const &szFuentes = {},
                       char const *szTipo = "report")
{
    return QString("<VERadizo version='2.20.1' name='Lista &amp; más' type='%1'>").arg(szTipo)
        + "<options><pagesize width='100' height='60'>CUSTOM</pagesize><fontname>DejaVu Sans</fontname><fontsize>9</fontsize>"
          "<topmargin>5</topmargin><bottommargin>5</bottommargin><leftmargin>5</leftmargin><rightmargin>5</rightmargin>"
        + szOpciones + "</options><datasources>" + (szFuentes.isEmpty() ? "<datasource id='d' type='model' modelID='m'/>" : szFuentes)
        + "</datasources><variables><variable id='total' funcType='sum'>v</variable><variable id='cuenta' funcType='count'>v</variable>"
          "<variable id='grupo' funcType='sum' scope='group'>v</variable><variable id='pagina' funcType='sum' scope='page'>v</variable>"
          "<variable id='guion' funcType='sum' scope='page'>&lt;% $D{v} * 2 %&gt;</variable>"
          "<variable id='libre' funcType='sum'>nada.x</variable></variables>"
        + szBandas + "<details>" + szDetalles + "</details></VERadizo>";
}

}

// A report with its data. Row n, from 1, has the text "r<n>" in column n and the number n in column v. The
// columns g and h have letters for two groups.
struct Corrida {
    explicit Corrida(QString const &szDefinicion = {}, QString const &szG = "aab", QString const &szH = {})
    {
        modelo.setHorizontalHeaderLabels({"g", "h", "n", "v"});
        for (int n = 1; n <= szG.size(); n++) {
            modelo.appendRow({new QStandardItem(szG.mid(n - 1, 1)), new QStandardItem(szH.mid(n - 1, 1)),
                              new QStandardItem(QString("r%1").arg(n)), new QStandardItem(QString::number(n))});
        }
        informe.addItemModel("m", &modelo);
        informe.setReportDefXml(szDefinicion);
    }

    // Runs the report and returns the printed texts, or "!" and the error message.
    QString Corre()
    {
        informe.setOutput(nullptr);
        pGrabadora = std::make_unique<Grabadora>();
        informe.setOutput(pGrabadora.get());
        return informe.runReport() ? pGrabadora->Todo() : "!" + informe.lastErrorMsg();
    }

    QStandardItemModel modelo;
    VERadizo informe;
    std::unique_ptr<Grabadora> pGrabadora;
};

inline QByteArray Contenido(QString const &szSenda)
{
    QFile fichero(szSenda);
    return fichero.open(QIODevice::ReadOnly) ? fichero.readAll() : QByteArray();
}

inline QString SalidaDe(QString const &szPrograma, QStringList const &aszArgumentos)
{
    QProcess programa;
    programa.start(szPrograma, aszArgumentos);
    programa.waitForFinished();
    return QString::fromUtf8(programa.readAllStandardOutput());
}

// Returns the texts of a PDF in the format of Grabadora::Todo().
inline QString TextoDelPdf(QString const &szSenda)
{
    QString szTexto = SalidaDe("pdftotext", {"-layout", szSenda, "-"});
    szTexto.chop(1);
    return szTexto.replace('\f', " | ").simplified();
}

// Limits the size of the files that the program writes, while the returned object exists.
inline auto DiscoLleno(rlim_t nBytes)
{
    std::signal(SIGXFSZ, SIG_IGN);
    rlimit antes {};
    getrlimit(RLIMIT_FSIZE, &antes);
    const rlimit limite {nBytes, antes.rlim_max};
    setrlimit(RLIMIT_FSIZE, &limite);
    return qScopeGuard([antes] { setrlimit(RLIMIT_FSIZE, &antes); });
}
