/*
 * Provides the frame and the helpers for writing report documents. write() asks the virtual
 * functions for the parts in a fixed order; a derived class overrides those it has content for,
 * and the ones with an empty body add nothing. The functions for texts and attributes hide those
 * of QXmlStreamWriter so that values pass through storable() first, and the helpers for numbers,
 * sizes, fonts and pens build on them.
 */
#pragma once
#include <QHash>
#include <QVariant>
#include <QXmlStreamWriter>

class QBrush;
class QFont;
class QPen;
class QPointF;
class QSizeF;
class VERadizoDataSource;
class VERadizoSection;
class VERadizoVariable;

// Writes a report document. The same definition always results in the same bytes.
class VERadizoXMLWriter : public QXmlStreamWriter
{
public:
    VERadizoXMLWriter();
    explicit VERadizoXMLWriter(QIODevice *device);
    explicit VERadizoXMLWriter(QString *output);
    virtual ~VERadizoXMLWriter() = default;

    bool write(QIODevice *device = nullptr);            // always true: check hasError()

    virtual QString reportName() { return QStringLiteral("noname"); }
    virtual QString reportType() { return QStringLiteral("report"); }
    virtual void writeReport();
    // Writes child elements, so it has to follow writeSection(): no attribute can be added to the
    // section after its first child.
    virtual void writeItems(VERadizoSection *section);
    virtual void writeSection(VERadizoSection *section);                // only its attributes
    virtual void writeOptions() { }
    virtual void writeDataSources() { }
    virtual void writeVariables() { }
    virtual void writeScripts() { }
    virtual void writePageHeader() { }
    virtual void writePageFooter() { }
    virtual void writeReportHeader() { }
    virtual void writeReportFooter() { }
    virtual void writeDetails() { }
    virtual void writeDataSource(VERadizoDataSource *) { }
    virtual void writeVariable(VERadizoVariable *) { }
    // writeParameters() calls this for each entry, so an override also affects parameters that are
    // written from a hash.
    virtual void writeParameter(QString const &tag, QString const &id, QVariant const &value);
    virtual void writeScript(QString const &id, QString const &code);
    void writeParameters(QHash<QString, QVariant> const &parameters);

    // These functions remove control characters, which XML doesn't allow: texts pasted from a word processor may contain
    // them. Line breaks (vertical tab, form feed) become "\n".
    void writeCharacters(QString const &text) { QXmlStreamWriter::writeCharacters(storable(text)); }
    void writeTextElement(QString const &tag, QString const &text) { QXmlStreamWriter::writeTextElement(tag, storable(text)); }
    // Not virtual in the base class: a call through a pointer or reference to QXmlStreamWriter
    // would go past storable(). The other overloads of the base class are hidden by this name.
    void writeAttribute(QString const &name, QString const &value) { QXmlStreamWriter::writeAttribute(name, storable(value)); }
    // Takes the text by value because it may change it; the caller's string stays as it is.
    static QString storable(QString text);

    // These functions write attributes of the current element.
    void writeBool(QString const &name, bool value);                    // "1" or "0"
    // For a switch whose false value has to be in the file too. attribToBool() reads this form as
    // well as "1" and "0".
    void writeTrueFalse(QString const &name, bool value);
    void writeIfSet(QString const &name, bool value);                   // "true" or nothing
    void writeIfNotEmpty(QString const &name, QString const &value);
    void writeInt(QString const &name, int value);
    void writeIfNotZero(QString const &name, int value);
    void writeReal(QString const &name, double value);                  // with six digits
    void writeLength(QString const &name, double mm) { writeAttribute(name, qrealToString(mm)); }
    // Fixed notation with three decimals, never an exponent: 12.34567 gives "12.346" and 5 gives
    // "5.000".
    static QString qrealToString(double value) { return QString::number(value, 'f', 3); }

    void writePos(QPointF const &pos);
    void writePosFrom(QPointF const &pos);
    void writePosTo(QPointF const &pos);
    void writeSize(QSizeF const &size);
    void writeWidth(double width) { writeLength("width", width); }
    // Separate from writeSize() because a section has a height but no width.
    void writeHeight(double height) { writeLength("height", height); }
    void writeLineWidth(double width) { writeLength("lineWidth", width); }
    void writeFont(QFont const &font);
    void writePen(QPen const &pen);
    void writeBrush(QBrush const &brush);
    void writeAlignment(Qt::Alignment alignment);
};
