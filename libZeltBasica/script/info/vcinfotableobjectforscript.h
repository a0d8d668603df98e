/*
 * Presents one VCMapObjeto to scripts as a table whose parts are addressed by number. A script
 * gets a number by counting up to fieldCount(), indexCount() or pluralCount(), or from an
 * identifier with the find slots, and passes it to the slots that describe the part. Slots that
 * return a QObject lead on to the description of a bound table or index. The enumerations give
 * names to the plain numbers that the type slots return.
 */
#pragma once
#include <QObject>

class QScriptEngine;
class VCMapObjeto;

// The script class VTableInfo: a table (infoscript.h). Fields and indexes are numbered in their physical order,
// plural links in the order of their identifiers.
class VCInfoTableObjectForScript : public QObject
{
    Q_OBJECT
public:
    // type() casts the result of GetTipoTabla() without converting it, so the order here must
    // match the values of that function: TypeMaster is 0 and TypeMasterExt is 4. The same holds
    // for the other enumerations and their functions.
    enum TableType { TypeMaster, TypeHistorical, TypeMasterSub, TypeMasterTree, TypeMasterExt };
    Q_ENUM(TableType)
    enum FieldType {
        // The two unused entries hold the places 16 and 17, so that FieldTypeVirtualBind stays 18.
        // fieldType() returns -1 for a missing field, which is none of these values.
        FieldTypeAlpha256, FieldTypeAlpha128, FieldTypeAlpha64, FieldTypeAlpha40, FieldTypeAlphaLatin1, FieldTypeAlphaUtf16,
        FieldTypeNumeric, FieldTypeDate, FieldTypeTime, FieldTypeDateTime, FieldTypeBool, FieldTypeObject,
        FieldTypeFormulaNumeric, FieldTypeFormulaAlfa, FieldTypeFormulaDate, FieldTypeFormulaDateTime, FieldTypeUnused1,
        FieldTypeUnused2, FieldTypeVirtualBind
    };
    Q_ENUM(FieldType)
    enum ObjectType { ObjectTypePicture, ObjectTypeText, ObjectTypeRichText, ObjectTypeBinary, ObjectTypeFormula };
    Q_ENUM(ObjectType)
    enum BindType {
        // BindTypeNone is 0, which is also what fieldBindType() returns for a field that doesn't
        // exist.
        BindTypeNone, BindTypeMaster, BindTypeStatic, BindTypeIndirectReal, BindTypeIndirectVirtual, BindTypeSingularPluralPos,
        BindTypeSingularPluralIndex, BindTypeAdjacentSibling, BindTypeMasterExt
    };
    Q_ENUM(BindType)
    enum IndexType { IndexTypeSingleKey, IndexTypeWords, IndexTypeMultiKey, IndexTypeAcceptRepeat, IndexTypeWordParts };
    Q_ENUM(IndexType)

    explicit VCInfoTableObjectForScript(VCMapObjeto const *pTabla);
    static VCInfoTableObjectForScript *Nulo();
    static VCInfoTableObjectForScript *De(VCMapObjeto const *pTabla);        // Nulo() for null
    // Not a slot, so it is for C++ callers; they must expect null from Nulo().
    VCMapObjeto const *GetMapObjeto() const { return m_pObjeto; }

public slots:
    QString id() const;
    QString idRef() const;
    QString name() const;
    QString name(int nLenguaje, int nPais = 0) const;
    QString singleName() const;
    QString singleName(int nLenguaje, int nPais = 0) const;
    int type() const;
    bool isInMemory() const;
    int registerLength() const;
    QString comments() const;

    int findField(QString const &szIDPrimarioCampo) const;                   // -1 if there is none
    int findIndex(QString const &szIDPrimarioIndice) const;
    int findPlural(QString const &szIDPrimarioHist) const;

    int fieldCount() const;
    QString fieldId(int nCampo) const;
    // findField() returns an int, so the inner call selects the overload that takes a number and
    // doesn't call itself again.
    QString fieldName(QString const &szIDPrimarioCampo) const { return fieldName(findField(szIDPrimarioCampo)); }
    QString fieldName(QString const &szIDPrimarioCampo, int nLenguaje, int nPais = 0) const;
    QString fieldName(int nCampo) const;
    QString fieldName(int nCampo, int nLenguaje, int nPais = 0) const;
    QString fieldComments(QString const &szIDPrimarioCampo) const { return fieldComments(findField(szIDPrimarioCampo)); }
    QString fieldComments(int nCampo) const;
    int fieldType(int nCampo) const;
    int fieldObjectType(int nCampo) const;
    int fieldBufferLen(int nCampo) const;
    int fieldDecimals(int nCampo) const;
    bool fieldIsSigned(int nCampo) const;
    // Rango() reads both limits at once and each of these two slots discards one of them.
    double fieldMinimumValue(int nCampo) const { return Rango(nCampo).first; }
    double fieldMaximumValue(int nCampo) const { return Rango(nCampo).second; }
    int fieldBindType(int nCampo) const;
    QString fieldBoundedTableId(int nCampo) const;
    QObject *fieldBoundedTableInfo(int nCampo) const;
    QString fieldParentFieldId(int nCampo) const;
    // The field gives its parent as an identifier, which is searched for among the fields of this
    // same table; -1 if it isn't found.
    int fieldParentFieldNumber(int nCampo) const { return findField(fieldParentFieldId(nCampo)); }

    int indexCount() const;
    QString indexId(int nIndex) const;
    QString indexName(int nIndex) const;
    int indexType(int nIndex) const;

    int pluralCount() const;
    QString pluralId(int nPlural) const;
    QString pluralName(int nPlural) const;
    QString pluralBoundedTableId(int nPlural) const;
    // De() turns a missing link or table into Nulo(), so the script receives an object and not
    // null.
    QObject *pluralBoundedTableInfo(int nPlural) const { return De(TablaDePlural(nPlural)); }
    QString pluralBoundedIndexId(int nPlural) const;
    QObject *pluralBoundedIndexInfo(int nPlural) const;

private:
    VCMapObjeto const *Campo(int nCampo) const;           // these functions return null if there is none
    VCMapObjeto const *Indice(int nIndex) const;
    VCMapObjeto const *Plural(int nPlural) const;
    VCMapObjeto const *TablaDePlural(int nPlural) const;
    std::pair<double, double> Rango(int nCampo) const;

    VCMapObjeto const *const m_pObjeto;                   // null in Nulo()
};

void registerVTableInfoClass(QScriptEngine *pMotor);
