#pragma once
#include <QStringList>
#include <QXmlStreamWriter>

class QAbstractItemModel;
class QModelIndex;

// Writes the rows of a grid as XML. Each cell is an element, named after the title of its column.
// Formats have numbers; there is only format 0.
class VCModelXmlWriter
{
public:
    explicit VCModelXmlWriter(QAbstractItemModel *pModelo);
    virtual ~VCModelXmlWriter() = default;

    bool writeFile(QIODevice *pDispositivo, int nFormato);   // false: the device failed, or a row could not be read

    static int GetNumeroFormatos() { return 1; }
    static QString GetFormato_Descripcion(int nFormato) { return nFormato ? QString() : QStringLiteral("Database"); }
    static int GetFormato_NumeroHeaderTags(int nFormato) { return nFormato ? 0 : 2; }
    static QString GetFormato_HeaderTag(int nFormato, int nTag);
    static QString GetFormato_RowTag(int nFormato) { return nFormato ? QString() : QStringLiteral("row"); }
    static QString GetFormato_ColumnTag(int nFormato) { return nFormato ? QString() : QStringLiteral("column"); }

private:
    void GeneraTagsCols();
    bool writeItem(QModelIndex const &index);

    QAbstractItemModel *m_pModelo;                        // not owned
    QXmlStreamWriter m_xml;
    int m_nFormato = 0;
    QStringList m_tags;                                   // names of the elements, by column
};
