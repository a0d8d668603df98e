#pragma once
#include <QList>
#include <QString>

class QFont;
class QPaintDevice;
class QPainter;
class QSizeF;

class VERadizoUtils
{
public:
    // Two 16-bit coordinates in one int: y × 65536 + x.
    class id2D
    {
    public:
        id2D(short x, short y) : m_x(x), m_y(y) { }
        explicit id2D(int id) : m_x(x(id)), m_y(y(id)) { }

        short x() const { return m_x; }
        short y() const { return m_y; }
        void setX(short x) { m_x = x; }
        void setY(short y) { m_y = y; }
        int id() const { return id(m_x, m_y); }

        static int id(short x, short y) { return int(qint64(y) * 65536 + x); }
        static short x(int id) { return short(id); }
        static short y(int id) { return short(id >> 16); }
        static id2D fromId(int id) { return id2D(id); }

    private:
        short m_x;
        short m_y;
    };

    // Replaces {TEMP}, {HOME}, {CURR}, {VERADIZO_DIR} and {ROOT}. If a relative name doesn't exist, prepends the folder in
    // the application's property "REPORT_PATH", or else the one that this thread has saved with that key.
    static void evaluateFileName(QString &fileName);
    static QString evaluatedFileName(QString const &fileName);
    static void saveFilePath(char const *key, QString const &fileName);

    static bool fileToString(QString const &fileName, QString &text);  // without empty lines
    static bool fileToStringAll(QString const &fileName, QString &text);
    static bool stringToFile(QString const &fileName, QString const &text, char const *codec = "UTF-8");

    static QString parse(QString const &text, QString const &begin, QString const &end);    // `begin` is one character
    static QString randomString(int length);
    static QString readIniSetting(QString const &text, QString const &key);
    static QString intListToString(QList<int> const &numbers);
    static void stringToIntList(QString const &text, QList<int> &numbers);
    static double fround(double value, int decimals);
    static double standardDeviation(QList<double> const &samples);     // of a whole population, not a sample

    static bool isGuiThread();                          // other threads can't show dialogs or cursors

    static double fontSizeConvert(double size) { return size; }
    static double fontSizeRestore(double size) { return size; }
    static QFont applicationFont();                     // has a size in points: one in pixels would be tiny on paper
    // Shortens numbers that don't fit, since a cut number would look like another one. isFigures: the text is a number;
    // uses a smaller font, or else shows "####". Otherwise replaces only numbers within the text that would be cut.
    static void fitText(QString &text, QFont &font, QSizeF const &room, int textFlags, QPaintDevice *device, bool isFigures);
    // Aligns a text that is too long to its start, so that its end is cut: a name without
    // its first letters would be another name.
    static int flagsToCutAtEnd(int textFlags, QString const &text, QFont const &font, double width, QPaintDevice *device);
    // Sets the painter's font only if it differs: setting a font is slow, and a recorded page would store it again.
    static void setFont(QPainter *painter, QFont font);

    // Indexes are 0 left or top, 1 centre, 2 right or bottom.
    static int horizontalAlignmentToIndex(Qt::Alignment alignment);
    static int verticalAlignmentToIndex(Qt::Alignment alignment);
    static Qt::Alignment indexToHorizontalAlignment(int index);
    static Qt::Alignment indexToVerticalAlignment(int index);
    static Qt::Alignment horizontalAlignment(Qt::Alignment alignment);
    static Qt::Alignment verticalAlignment(Qt::Alignment alignment);
};
