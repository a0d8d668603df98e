#pragma once
#include "vcinfotableobjectforscript.h"
#include <QMutex>
#include <QPointer>
#include <QVariant>

class QLocale;
class VCContenedorMapObjetos;

// The script class VObjectInfo: any map object (infoscript.h).
class VCInfoObjectForScript : public QObject
{
    Q_OBJECT
public:
    enum ObjectType {
        TypeNone = -1, TypeTable, TypeField, TypeIndex, TypeIndexPart, TypePluralBind, TypeUpdate, TypeUpdateComponent,
        TypeComplexIndex, TypeComplexIndexPart, TypeVariable, TypeStaticTable, TypeStaticTableItem, TypeTrigger, TypePicture,
        TypeGrid, TypeGridCol, TypeTree, TypeSlot, TypeCasillero = TypeSlot, TypeForm, TypeControl, TypeSubcontrol, TypeMultiView,
        TypeLogicPrinter, TypeReport, TypeReportSection, TypeReportControl, TypeReportGrouping, TypeReportCalcution, TypeQuery,
        TypeQueryComponent, TypeFilterGlass, TypeFinder, TypeFinderIndex, TypeBasket, TypeProcess, TypeFunction, TypeUnused1,
        TypeEventConnection, TypeEventHandler, TypeInstruction, TypeDll, TypeAction, TypeMenu, TypeToolbar, TypeActionLauncher,
        TypeListPipe, TypeRecordPipe, TypeTcpProtocol, TypeUdpProtocol, TypeUnused2, TypeUnused3, TypeConstant, TypeFrame,
        TypeDock, TypeFormBlock, TypeDrop, TypeQueue, TypeScheme, TypeSchemeItem, TypeMultiPanel, TypeDllFunction, TypeInsertion,
        TypeSerialPort, TypeDllFunctionParam, TypeAttachedFile, TypeSvgImage, TypeSvgControl, TypeSubindexator,
        TypeIntercomunicator, TypeStyleCondition, TypeViewFlow, TypeListAlternator, TypeComboView, TypeListView, TypeQmlList,
        TypeUserRole, TypeAuxModel, TypeAdvancedGrid, TypeAdvancedGridCol, TypeAdvancedGridBand, TypeQmlForm, TypeFieldMigrator,
        TypeFormExtRecord, TypeFromExtRecord = TypeFormExtRecord, TypeChart, TypeSeries, TypeAxis, TypeCount
    };
    Q_ENUM(ObjectType)
    enum IOType { IONone, IORecord, IOList };
    Q_ENUM(IOType)
    enum PropReportGroup { PropReportGroup_Field, PropReportGroup_Order };
    Q_ENUM(PropReportGroup)
    enum PropListAlternator {
        PropListAlternator_Object1, PropListAlternator_Object2, PropListAlternator_Object3, PropListAlternator_Object4,
        PropListAlternator_Object5, PropListAlternator_Object6, PropListAlternator_Object7, PropListAlternator_Object8,
        PropListAlternator_Object9, PropListAlternator_Object10, PropListAlternator_Toolbar, PropListAlternator_ToolbarPosition,
        PropListAlternator_PrivateChangeView, PropListAlternator_Timer
    };
    Q_ENUM(PropListAlternator)

    explicit VCInfoObjectForScript(VCMapObjeto const *pObjeto);
    ~VCInfoObjectForScript() override;
    static VCInfoObjectForScript *Nulo();
    static VCInfoObjectForScript *De(VCMapObjeto const *pObjeto);            // Nulo() for null

    static bool EsTipo(int nTipo) { return nTipo >= 0 && nTipo < TypeCount; }
    // Returns the child at a place. Some kinds of objects have an order of their own; others are
    // ordered by identifier. Null if there is none.
    static VCMapObjeto const *HijoEn(VCContenedorMapObjetos const *pPadre, int nTipo, int nPosicion);
    static QLocale Idioma(int nLenguaje, int nPais);

    std::atomic<QObject *> m_pTableInfo {nullptr};        // the VTableInfo of the same map object, or null; owned

public slots:
    bool isNull() const { return this == Nulo(); }
    bool equals(QObject *pOtro) const;                    // compares the contents
    QString id() const;
    QString idRef() const;
    QString name() const;
    QString name(int nLenguaje, int nPais = 0) const;
    int type() const;
    QString iconPath() const;                             // a qrc: URL for QML
    QString comments() const;
    QString instructionDescription() const;

    uint style() const;
    bool isPrivate() const;
    bool isDragCopyEnabled() const;
    bool isDragMoveEnabled() const;
    bool isInsertPoint() const;
    bool isRemoteFunction() const;
    bool isAccessibleFromWeb() const;
    bool isHardLock() const;
    bool isVertical() const;
    bool isRunOnSimpleClick() const;
    bool isOnlyOneExpanded() const;
    bool isDelayedEdition() const;
    bool isDataView() const;

    int inputType() const;
    QObject *inputTable();
    int outputType() const;
    QObject *outputTable();

    int subObjectCount(int nSubType) const;
    QObject *subObjectInfo(int nSubType, QString const &szIdSubobject) const;
    QObject *subObjectInfo(int nSubType, int nIndexObject) const;
    QObjectList usedObjects() const;

    int propertyCount() const;
    QString propertyName(int nPropiedad) const;
    int propertyDataType(int nPropiedad) const;
    int propertyObjectType(int nPropiedad) const;
    int propertyEditType(int nPropiedad) const;
    QVariant propertyData(int nPropiedad) const;
    QObject *propertyObjectInfo(int nPropiedad) const;

private:
    QObject *Tabla(QPointer<QObject> &pRecordada, bool bOrigen);

    VCMapObjeto const *const m_pObjeto;                   // null in Nulo()
    QMutex m_mutex;                                       // for the next two: scripts on several threads share this object
    QPointer<QObject> m_pTablaEntrada;
    QPointer<QObject> m_pTablaSalida;
};

void registerVObjectInfoClass(QScriptEngine *pMotor);
