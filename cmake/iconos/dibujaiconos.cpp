// Build tool: draws the pictures that a table names and writes the resource file that lists them.
//
//   dibujaiconos TABLE OUTPUT-FOLDER
//
// Lines of the table (# begins a comment; drawings of our own are looked for beside it, the others in the theme):
//   :/Resources 16 _m32 _g64      prefix and sizes of the rows that follow, each also at twice the size ("@2x")
//   :/icons/zelt/lineas svg16     or the drawing itself, the theme's one for 16 pixels, for an icon theme of ours
//   name  picture [+badge] [#rrggbb]      e.g.  tl_ordenar  actions/view-sort +emblems/emblem-added #2f6fde
//   name  drawing.svg cursor              writes name.png and the mask "mask_…" for it, one-bit, 32 pixels
// The colour replaces the theme's text colour in the picture.
#include <QCoreApplication>
#include <QDir>
#include <QFile>
#include <QImage>
#include <QPainter>
#include <QRegularExpression>
#include <QSet>
#include <QSvgRenderer>
#include <QTextStream>

static const QString szTema = QStringLiteral("/usr/share/icons/breeze/");

static void Falla(QString const &szError)
{
    QTextStream(stderr) << "dibujaiconos: " << szError << '\n';
    exit(1);
}

// Returns the path of a drawing. The theme has most drawings in several sizes: takes the largest one up to
// nSize, or else the smallest. For commands ("actions") always takes the one for 16 pixels, because only
// its thin lines stay clear when it is scaled.
static QString BuscaDibujo(QString const &szNombre, QString const &szCarpeta, int nSize)
{
    if (szNombre.endsWith(QLatin1String(".svg")))
        return szCarpeta + QLatin1Char('/') + szNombre;
    const QString szTipo = szNombre.contains('/') ? szNombre.section('/', 0, 0) : QStringLiteral("actions");
    const QString szPatron = szTema + szTipo + QLatin1String("/%1/") + szNombre.section('/', -1) + QLatin1String(".svg");
    if (szTipo == QLatin1String("actions"))
        nSize = 16;
    QString szMayor;
    for (int n : {64, 48, 32, 22, 16}) {
        const QString szSenda = szPatron.arg(n);
        if (!QFile::exists(szSenda))
            continue;
        if (n <= nSize)
            return szSenda;
        szMayor = szSenda;
    }
    return szMayor;
}

// Reads a drawing and replaces "currentColor" by the colour that the element's class defines, because Qt doesn't support
// this. szColor: replaces the theme's text colour, unless empty.
static QByteArray LeeDibujo(QString const &szSenda, QString const &szColor)
{
    QFile fichero(szSenda);
    if (!fichero.open(QIODevice::ReadOnly))
        Falla("no drawing: " + szSenda);
    const QString szSvg = QString::fromUtf8(fichero.readAll());
    QMap<QString, QString> aColores;
    static const QRegularExpression clase("\\.(ColorScheme-\\w+)\\s*\\{[^}]*color:\\s*(#\\w+)"), elemento("<\\w[^>]*>"),
        usaClase("class=\"(ColorScheme-\\w+)\"");
    for (auto it = clase.globalMatch(szSvg); it.hasNext();) {
        const auto m = it.next();
        aColores[m.captured(1)] = m.captured(2);
    }
    if (!szColor.isEmpty())
        aColores["ColorScheme-Text"] = szColor;
    QString szResuelto, szHeredado = aColores.value("ColorScheme-Text", "#232629");
    int nHasta = 0;
    for (auto it = elemento.globalMatch(szSvg); it.hasNext();) {
        const auto m = it.next();
        const auto usa = usaClase.match(m.captured());
        const QString szPropio = usa.hasMatch() ? aColores.value(usa.captured(1), szHeredado) : szHeredado;
        if (usa.hasMatch() && m.captured().startsWith("<g"))
            szHeredado = szPropio;
        szResuelto += szSvg.mid(nHasta, m.capturedStart() - nHasta) + m.captured().replace("currentColor", szPropio);
        nHasta = m.capturedEnd();
    }
    return (szResuelto + szSvg.mid(nHasta)).toUtf8();
}

static void Dibuja(QPainter &painter, QString const &szSenda, QRectF const &rect, QString const &szColor)
{
    QSvgRenderer dibujo(LeeDibujo(szSenda, szColor));
    if (!dibujo.isValid())
        Falla("can't draw " + szSenda);
    dibujo.render(&painter, rect);
}

static void Escribe(QString const &szSenda, QByteArray const &datos)
{
    QFile fichero(szSenda);
    if (!fichero.open(QIODevice::WriteOnly) || fichero.write(datos) != datos.size() || !fichero.flush())
        Falla("can't write " + szSenda);
}

static QImage Lienzo(int nLado)
{
    QImage imagen(nLado, nLado, QImage::Format_ARGB32_Premultiplied);
    imagen.fill(Qt::transparent);
    return imagen;
}

// Adds a white edge, which keeps the picture readable on selected rows and in dark themes.
// On a light background it is invisible.
static QImage ConBorde(QImage const &dibujo, int nAncho)
{
    QImage blanco = dibujo;
    {
        QPainter painter(&blanco);
        painter.setCompositionMode(QPainter::CompositionMode_SourceIn);
        painter.fillRect(blanco.rect(), Qt::white);
    }
    QImage imagen = Lienzo(dibujo.width());
    QPainter painter(&imagen);
    for (int x = -nAncho; x <= nAncho; x++)
        for (int y = -nAncho; y <= nAncho; y++)
            if (x * x + y * y <= nAncho * nAncho + 1)
                painter.drawImage(x, y, blanco);
    painter.drawImage(0, 0, dibujo);
    return imagen;
}

static void Guarda(QImage const &imagen, QString const &szSenda)
{
    if (!imagen.save(szSenda, "PNG"))
        Falla("can't write " + szSenda);
}

// Saves the two pictures of a cursor: black where the drawing is dark, and a mask that is
// black where the drawing is opaque.
static void GuardaCursor(QString const &szDibujo, QString const &szImagen, QString const &szMascara)
{
    QImage imagen = Lienzo(32);
    {
        QPainter painter(&imagen);
        Dibuja(painter, szDibujo, imagen.rect(), QString());
    }
    QImage tinta(imagen.size(), QImage::Format_RGB32), mascara(imagen.size(), QImage::Format_RGB32);
    for (int y = 0; y < imagen.height(); y++) {
        for (int x = 0; x < imagen.width(); x++) {
            const QRgb pixel = imagen.pixel(x, y);
            const bool bOpaco = qAlpha(pixel) > 127;
            tinta.setPixel(x, y, bOpaco && qGray(pixel) < 128 ? 0xFF000000 : 0xFFFFFFFF);
            mascara.setPixel(x, y, bOpaco ? 0xFF000000 : 0xFFFFFFFF);
        }
    }
    Guarda(tinta, szImagen);
    Guarda(mascara, szMascara);
}

int main(int argc, char *argv[])
{
    QCoreApplication app(argc, argv);
    if (argc != 3)
        Falla("usage: dibujaiconos TABLE OUTPUT-FOLDER");
    QFile tabla(argv[1]);
    if (!tabla.open(QIODevice::ReadOnly | QIODevice::Text))
        Falla("can't read " + tabla.fileName());
    const QString szCarpeta = QFileInfo(tabla).absolutePath();
    const QDir salida(argv[2]);
    salida.mkpath(".");
    QString szPrefijo, szQrc = "<RCC>\n";
    QStringList aSizes;
    QSet<QString> aEscritos;
    const auto anota = [&](QString const &szFichero) {
        if (aEscritos.contains(szFichero))
            Falla("twice: " + szFichero);
        aEscritos.insert(szFichero);
        szQrc += QString("<file alias=\"%1\">%2/%1</file>\n").arg(szFichero, szPrefijo.mid(1).replace('/', '_'));
    };
    for (QTextStream texto(&tabla); !texto.atEnd();) {
        const QString szLinea = texto.readLine().section(QRegularExpression("(^|\\s)#(?![0-9a-f]{6}\\b)"), 0, 0).simplified();
        QStringList aPartes = szLinea.split(' ', Qt::SkipEmptyParts);
        if (aPartes.isEmpty())
            continue;
        if (szLinea.startsWith(':')) {
            if (!szPrefijo.isEmpty())
                szQrc += "</qresource>\n";
            szPrefijo = aPartes.takeFirst().mid(1);
            aSizes = aPartes;
            aEscritos.clear();
            szQrc += QString("<qresource prefix=\"%1\">\n").arg(szPrefijo);
            salida.mkpath(szPrefijo.mid(1).replace('/', '_'));
            continue;
        }
        if (aPartes.size() < 2 || szPrefijo.isEmpty())
            Falla("what is this? " + szLinea);
        const QString szNombre = aPartes.takeFirst(), szDibujo = aPartes.takeFirst();
        const QString szDestino = salida.filePath(szPrefijo.mid(1).replace('/', '_') + '/');
        if (aPartes.contains("cursor")) {
            const QString szMascara = "mask_" + szNombre.section('_', 1);
            GuardaCursor(BuscaDibujo(szDibujo, szCarpeta, 32), szDestino + szNombre + ".png", szDestino + szMascara + ".png");
            anota(szNombre + ".png");
            anota(szMascara + ".png");
            continue;
        }
        QString szInsignia, szColor;
        for (QString const &szParte : qAsConst(aPartes))
            (szParte.startsWith('+') ? szInsignia : szColor) = szParte.startsWith('+') ? szParte.mid(1) : szParte;
        for (QString const &szSize : qAsConst(aSizes)) {
            if (szSize.startsWith("svg")) {
                Escribe(szDestino + szNombre + ".svg", LeeDibujo(BuscaDibujo(szDibujo, szCarpeta, szSize.mid(3).toInt()), szColor));
                anota(szNombre + ".svg");
                continue;
            }
            const QString szSufijo = szSize.startsWith('_') ? szSize.left(2) : QString();
            const int nSize = szSize.mid(szSufijo.size()).toInt();
            for (int nEscala : {1, 2}) {
                QImage imagen = Lienzo(nSize * nEscala);
                QPainter painter(&imagen);
                painter.setRenderHint(QPainter::Antialiasing);
                const QRectF todo(imagen.rect());
                const QString szSenda = BuscaDibujo(szDibujo, szCarpeta, nSize);
                if (szSenda.isEmpty())
                    Falla("the theme has no " + szDibujo);
                Dibuja(painter, szSenda, todo, szColor);
                if (!szInsignia.isEmpty()) {
                    const QRectF rect(todo.width() * 7 / 16, todo.height() * 7 / 16, todo.width() * 9 / 16, todo.height() * 9 / 16);
                    painter.setCompositionMode(QPainter::CompositionMode_Clear);      // room around the badge
                    painter.drawEllipse(rect.center(), rect.width() * 0.56, rect.height() * 0.56);
                    painter.setCompositionMode(QPainter::CompositionMode_SourceOver);
                    Dibuja(painter, BuscaDibujo(szInsignia, szCarpeta, 16), rect, QString());
                }
                painter.end();
                const QString szFichero = szNombre + szSufijo + (nEscala == 2 ? "@2x.png" : ".png");
                Guarda(ConBorde(imagen, qMax(1, nSize * nEscala / 32)), szDestino + szFichero);
                anota(szFichero);
            }
        }
    }
    szQrc += "</qresource>\n</RCC>\n";
    Escribe(salida.filePath("iconos.qrc"), szQrc.toUtf8());
    return 0;
}
