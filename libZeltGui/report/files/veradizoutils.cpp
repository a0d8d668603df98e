/*
 * Static helpers that expand and find file names, read and write text files, pick values out of
 * text, do small calculations, fit text and fonts to the room they have, and turn alignments into
 * indexes and back. fileToString() reads through fileToStringAll(), which takes its path from
 * evaluatedFileName(), so placeholders work in both. The state kept between calls is
 * savedReportFolders: saveFilePath() fills it and evaluateFileName() falls back on it. Each thread
 * has its own copy, so a folder must be saved in the thread that later looks names up.
 */
#include "veradizoutils.h"
#include "cifras.h"
#include "codificacion.h"
#include "ficheros.h"
#include "report/definition/veradizoscale.h"
#include <QCoreApplication>
#include <QDir>
#include <QFont>
#include <QFontMetricsF>
#include <QPainter>
#include <QRandomGenerator>
#include <QThread>
#include <QTextStream>
#include <QVariant>
#include <cmath>
#include <numeric>

static thread_local QHash<QByteArray, QString> savedReportFolders;

// Gives an empty string if there is no application object or the property isn't set, so {ROOT}
// then simply vanishes from a name.
static QString applicationProperty(char const *name)
{
    return qApp ? qApp->property(name).toString() : QString();
}

void VERadizoUtils::evaluateFileName(QString &fileName)
{
    // A web address returns before the replacements, because its percent signs are escapes and not
    // placeholders.
    if (fileName.startsWith(QLatin1String("http")))
        return;
    fileName = fileName.trimmed();
    if (fileName.contains(QLatin1Char('{')) || fileName.contains(QLatin1Char('%'))) {
        fileName.replace("%TEMP%", QDir::tempPath()).replace("{TEMP}", QDir::tempPath());
        fileName.replace("%HOME%", QDir::homePath()).replace("{HOME}", QDir::homePath());
        fileName.replace("{CURR}", QDir::currentPath());
        fileName.replace("{VERADIZO_DIR}", qEnvironmentVariable("VERADIZO_DIR"));
        fileName.replace("{ROOT}", applicationProperty("VERADIZO_ROOT_DIR"));
    }
    // The name is final if it is empty, absolute, contains a dollar sign or already exists
    // relative to the current directory. Only other names get a folder.
    if (fileName.isEmpty() || fileName.contains(QLatin1Char('$')) || !QDir::isRelativePath(fileName) || QFile::exists(fileName))
        return;
    // The application's property wins over the folder saved by this thread. With "/reports" in
    // REPORT_PATH, a missing "sales.xml" becomes "/reports/sales.xml".
    const QString folder = applicationProperty("REPORT_PATH");
    fileName = (folder.isEmpty() ? savedReportFolders.value("REPORT_PATH") : folder) + QLatin1Char('/') + fileName;
}

QString VERadizoUtils::evaluatedFileName(QString const &fileName)
{
    QString evaluated = fileName;
    evaluateFileName(evaluated);
    return evaluated;
}

// Keeps the absolute folder of the file, not its name. An empty name stores an empty folder under
// the key, which replaces an earlier one.
void VERadizoUtils::saveFilePath(char const *key, QString const &fileName)
{
    savedReportFolders.insert(key, fileName.isEmpty() ? QString() : QFileInfo(fileName).absolutePath());
}

bool VERadizoUtils::fileToString(QString const &fileName, QString &text)
{
    QString whole;
    if (!fileToStringAll(fileName.trimmed(), whole))
        return false;
    // Cleared only after a successful read, so on failure the caller's text stays as it was. "a",
    // an empty line and "b" become "a\nb\n": the last line gets a line break too, and a line of
    // blanks counts as not empty.
    text.clear();
    for (QStringRef const &line : whole.splitRef(QLatin1Char('\n'), Qt::SkipEmptyParts))
        text.append(line).append(QLatin1Char('\n'));
    return true;
}

bool VERadizoUtils::fileToStringAll(QString const &fileName, QString &text)
{
    QFile file(evaluatedFileName(fileName));
    if (file.fileName().isEmpty() || !file.open(QIODevice::ReadOnly | QIODevice::Text))
        return false;
    QTextStream stream(&file);
    // The codec must be set before the first read, since text that is already decoded doesn't
    // change afterwards.
    stream.setCodec(CodificacionDe(file));
    text = stream.readAll();
    return true;
}

bool VERadizoUtils::stringToFile(QString const &fileName, QString const &text, char const *codec)
{
    return EscribeFichero(fileName, [&](QIODevice &file) {
        file.setTextModeEnabled(true);
        QTextStream stream(&file);
        stream.setCodec(codec);
        // The flush pushes the buffered text to the device before the status is checked. Without
        // it a write error could go unnoticed here.
        stream << text << Qt::flush;
        return stream.status() == QTextStream::Ok;
    });
}

// Returns the text between the first `begin` and the first `end`: "a(b)c" with "(" and ")" has
// from = 1 and to = 3, so one character from position 2, "b". Both are searched from the start of
// the text. If one is missing the result is empty.
QString VERadizoUtils::parse(QString const &text, QString const &begin, QString const &end)
{
    const int from = text.indexOf(begin);
    const int to = text.indexOf(end);
    return from < 0 || to < 0 ? QString() : text.mid(from + 1, to > from ? to - from - 1 : -1);
}

QString VERadizoUtils::randomString(int length)
{
    static constexpr char characters[] = "0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZ";
    QString text;
    // bounded(36) gives 0 to 35, so the terminating zero of the array is never picked. A length of
    // zero or less gives an empty text.
    while (text.size() < length)
        text += QLatin1Char(characters[QRandomGenerator::global()->bounded(36)]);
    return text;
}

QString VERadizoUtils::readIniSetting(QString const &text, QString const &key)
{
    for (QString line : text.split(QLatin1Char('\n'), Qt::SkipEmptyParts)) {
        // Text with Windows line ends leaves a carriage return after the split, which would
        // otherwise become part of the value.
        if (line.endsWith(QLatin1Char('\r')))
            line.chop(1);
        // The key must match exactly, including case and blanks around it. The first matching line
        // wins.
        if (line.section(QLatin1Char('='), 0, 0) == key)
            return line.section(QLatin1Char('='), 1, 1);
    }
    return {};
}

QString VERadizoUtils::intListToString(QList<int> const &numbers)
{
    QStringList texts;
    for (int number : numbers)
        texts.append(QString::number(number));
    return texts.join(QLatin1Char(','));
}

// Replaces the previous content of the list. Empty parts are skipped and parts that aren't numbers
// become 0: "1,,x" gives 1 and 0.
void VERadizoUtils::stringToIntList(QString const &text, QList<int> &numbers)
{
    numbers.clear();
    for (QStringRef const &part : text.splitRef(QLatin1Char(','), Qt::SkipEmptyParts))
        numbers.append(part.toInt());
}

// Rounds halves upwards, also below zero: with 0 decimals, 2.5 gives 3 and -2.5 gives -2.
double VERadizoUtils::fround(double value, int decimals)
{
    const double factor = std::pow(10.0, decimals);
    return std::floor(value * factor + 0.5) / factor;
}

double VERadizoUtils::standardDeviation(QList<double> const &samples)
{
    if (samples.isEmpty())
        return 0;
    const double mean = std::accumulate(samples.begin(), samples.end(), 0.0) / samples.size();
    double squares = 0;
    for (double sample : samples)
        squares += (sample - mean) * (sample - mean);
    // Divides by the number of samples: for 1 and 3 the mean is 2, the squares add up to 2, and
    // the result is 1. The check above avoids a division by zero.
    return std::sqrt(squares / samples.size());
}

QFont VERadizoUtils::applicationFont()
{
    QFont font;
    // Qt returns -1 as the point size of a font that was set in pixels. The lower limit of 1 is
    // there because Qt accepts only point sizes above zero.
    if (font.pointSizeF() <= 0)
        font.setPointSize(qMax(1, qRound(VERadizoScale(VERadizoScale::desktopDpi()).fontPixelSizeToPoint(font.pixelSize()))));
    return font;
}

void VERadizoUtils::fitText(QString &text, QFont &font, QSizeF const &room, int textFlags, QPaintDevice *device, bool isFigures)
{
    // Measures with the font it is given, so that CabeEnAncho() can try others, and on the target
    // device, whose resolution affects the widths.
    const auto width = [device](QFont const &f, QString const &t) { return QFontMetricsF(f, device).horizontalAdvance(t); };
    if (!isFigures) {
        text = SinNumerosPartidos(text, textFlags & Qt::TextWordWrap, [&](QString const &part) { return width(font, part) <= room.width(); });
        return;
    }
    if (width(font, text) <= room.width())
        return;
    if (textFlags & Qt::TextWordWrap) {
        // The width is checked as well as the height, because a long number has no place to break
        // and stays wider than the room even with word wrap.
        const QSizeF wrapped = QFontMetricsF(font, device).boundingRect(QRectF(QPointF(), room), textFlags, text).size();
        if (wrapped.width() <= room.width() && wrapped.height() <= room.height())
            return;
    }
    CabeEnAncho(text, font, room.width(), width);
}

int VERadizoUtils::flagsToCutAtEnd(int textFlags, QString const &text, QFont const &font, double width, QPaintDevice *device)
{
    const int start = text.isRightToLeft() ? Qt::AlignRight : Qt::AlignLeft;
    // Text already aligned to its start or wrapped can't lose its beginning this way, so it skips
    // the slow measurement.
    const bool mayLoseItsStart = !(textFlags & (start | Qt::TextWordWrap));
    const bool isTooLong = mayLoseItsStart && QFontMetricsF(font, device).size(0, text).width() > width;
    // Only the horizontal flags change: a text 120 wide in a width of 80 goes from right and
    // vertically centred to left and vertically centred.
    return isTooLong ? (textFlags & ~Qt::AlignHorizontal_Mask) | start : textFlags;
}

void VERadizoUtils::setFont(QPainter *painter, QFont font)
{
    font.setFamilies({font.family()});                  // a painter's font has this list: without it the two would always differ
    if (painter->font() != font)
        painter->setFont(font);
}

int VERadizoUtils::horizontalAlignmentToIndex(Qt::Alignment alignment)
{
    // If several flags are set, left wins over centre and centre over right. No known flag, for
    // example justified text, also gives 0.
    return alignment & Qt::AlignLeft ? 0 : alignment & Qt::AlignHCenter ? 1 : alignment & Qt::AlignRight ? 2 : 0;
}

int VERadizoUtils::verticalAlignmentToIndex(Qt::Alignment alignment)
{
    return alignment & Qt::AlignTop ? 0 : alignment & Qt::AlignVCenter ? 1 : alignment & Qt::AlignBottom ? 2 : 0;
}

Qt::Alignment VERadizoUtils::indexToHorizontalAlignment(int index)
{
    return index == 1 ? Qt::AlignHCenter : index == 2 ? Qt::AlignRight : Qt::AlignLeft;
}

Qt::Alignment VERadizoUtils::indexToVerticalAlignment(int index)
{
    return index == 1 ? Qt::AlignVCenter : index == 2 ? Qt::AlignBottom : Qt::AlignTop;
}

// The trip through the index drops other flags and leaves exactly one horizontal alignment: right
// with top gives just right.
Qt::Alignment VERadizoUtils::horizontalAlignment(Qt::Alignment alignment)
{
    return indexToHorizontalAlignment(horizontalAlignmentToIndex(alignment));
}

Qt::Alignment VERadizoUtils::verticalAlignment(Qt::Alignment alignment)
{
    return indexToVerticalAlignment(verticalAlignmentToIndex(alignment));
}

bool VERadizoUtils::isGuiThread()
{
    // False without an application object, since there is no GUI thread to compare with.
    return qApp && QThread::currentThread() == qApp->thread();
}
