#pragma once
#include <QCoreApplication>
#include <QHash>
#include <QPointF>
#include <QSizeF>
#include <QVariant>
#include <QXmlStreamReader>

class QBrush;
class QColor;
class QFont;
class QPen;
class VERadizoDef;
class VERadizoFieldItem;
class VERadizoItem;
class VERadizoPageOption;
class VERadizoSection;

// Reads a report document. Each function that reads an element leaves the reader on the element's end tag. An attribute
// with an empty value counts as absent. One that can't be read gives 0, false or an invalid colour, never an error.
class VERadizoXMLReader : public QXmlStreamReader
{
    Q_DECLARE_TR_FUNCTIONS(VERadizoXMLReader)
public:
    VERadizoXMLReader() = default;
    virtual ~VERadizoXMLReader() = default;

    // Reads from the device, or from the text if that is null. After an error the definition keeps what was read before.
    virtual bool read(QIODevice *device, QString const &text = QString());
    virtual void init() = 0;
    virtual void readReport();
    virtual void readOptions();
    virtual void readHtmlText() { readUnknownElement(); }
    virtual void readPage() { readUnknownElement(); }
    virtual void readItems(VERadizoSection *section);
    virtual void readSection(VERadizoSection *section);                 // only its attributes
    virtual void readDataSources() { readUnknownElement(); }
    virtual void readDataSource() { readUnknownElement(); }
    virtual void readVariables() { readUnknownElement(); }
    virtual void readVariable() { readUnknownElement(); }
    virtual void readScripts() { readUnknownElement(); }
    virtual void readScript() { readUnknownElement(); }
    virtual void readParameters() { readUnknownElement(); }
    virtual void readPageHeader() { readUnknownElement(); }
    virtual void readPageFooter() { readUnknownElement(); }
    virtual void readReportHeader() { readUnknownElement(); }
    virtual void readReportFooter() { readUnknownElement(); }
    virtual void readDetails() { readUnknownElement(); }
    virtual void readField(VERadizoFieldItem *) { }
    virtual void readParameter(QHash<QString, QVariant> &parameters);
    virtual void beforeReadItem(VERadizoItem *) { }
    virtual void afterReadItem(VERadizoItem *) { }
    virtual void addItem(VERadizoItem *item, VERadizoSection *section); // must give the item an owner
    virtual void afterAddItem(VERadizoItem *) { }
    virtual void setDefaultFont(QFont &) { }
    virtual QString languageOfPlainText() const { return {}; }          // of untranslated labels; empty: the current one
    virtual void setDefaultPen(QPen &) { }
    virtual void setDefaultBrush(QBrush &) { }

    void setReportDef(VERadizoDef *def) { m_reportDef = def; }
    VERadizoDef *reportDef() const { return m_reportDef; }
    void setPageOption(VERadizoPageOption *option) { m_pageOption = option; }

    void readUnknownElement() { skipCurrentElement(); }
    bool isParameterElement() const { return name() == QLatin1String("par") || name() == QLatin1String("parameter"); }
    void readParameters(QHash<QString, QVariant> &parameters);          // reads the children of the current element

    bool isAttrib(QString const &name) const { return !attrib(name).isEmpty(); }
    QStringRef attrib(QString const &name) const { return attributes().value(name); }      // valid until the reader moves
    QString attribToString(QString const &name) const { return attrib(name).toString(); }
    int attribToInt(QString const &name) const { return attrib(name).toInt(); }
    double attribToReal(QString const &name) const { return toReal(attribToString(name)); }
    bool attribToBool(QString const &name) const;
    char attribToLatin1(QString const &name) const;                     // the first character, or NUL
    static double toReal(QString const &text);                          // always finite

    // These functions don't change the value if the attribute is absent. But without a
    // font name readFont() calls setDefaultFont().
    void readAttrib(QString const &name, QString &value) const;
    void readAttrib(QString const &name, bool &value) const;
    void readAttrib(QString const &name, int &value) const;
    void readAttrib(QString const &name, double &value) const;
    void readColor(QString const &name, QColor &color) const;
    void readFont(QFont &font);
    void readPen(QPen &pen) const;
    void readBrush(QBrush &brush) const;

    QPointF readPos() const { return {attribToReal("posX"), attribToReal("posY")}; }
    QPointF readPosFrom() const { return {attribToReal("fromX"), attribToReal("fromY")}; }
    QPointF readPosTo() const { return {attribToReal("toX"), attribToReal("toY")}; }
    QSizeF readSize() const { return {attribToReal("width"), attribToReal("height")}; }
    double readLineWidth() const { return attribToReal("lineWidth"); }
    Qt::Alignment readAlignment() const;

protected:
    bool nextChild(char const *name);                   // skips children with other names
    static QVariant typedParameter(QString const &type, QString const &text);

    VERadizoPageOption *m_pageOption = nullptr;         // not owned
    VERadizoDef *m_reportDef = nullptr;                 // not owned
};
