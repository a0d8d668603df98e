#pragma once
#include <QHash>
#include <QPointer>
#include <QStringList>

class QAbstractItemModel;
class VCVERadizoDatasourceControl;
class VCVERadizoFieldEditControl;
class VERDDataSourceDialog;
class VERDDocument;
class VERDMainWindow;

// Opens the report designer for an application, as a modal dialog. Adapts the designer's dialogs to the
// application's data as soon as they are created. A derived class implements what only the application knows.
// Create only one object of this class at a time.
class VCVERadizoDesigner : public QObject
{
    Q_OBJECT
public:
    using Fuentes = QList<QPair<QString, QString>>;     // ID and model ID of each data source

    VCVERadizoDesigner();
    ~VCVERadizoDesigner() override;

    int ExecDialog(QWidget *pParent);                   // until it returns, applicationName() is "ExtReport", also for the settings
    VERDMainWindow *CreateMainWindow(QWidget *pParent);
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

    virtual VCVERadizoFieldEditControl *CreateFieldEditControl(bool bEsScript) = 0;    // this control and the next have no parent
    virtual VCVERadizoDatasourceControl *CreateDatasourceControl() = 0;
    virtual void CreateModelosDataSources() = 0;        // adds a model for each model ID in the active report that has none
    virtual void ModificaGraphPropDialog(QWidget *pDialogo) = 0;

    // The item models of the active report. Only during ExecDialog().
    void ActualizaModelosDataSources();
    void GetItemModels(QHash<QString, QAbstractItemModel *> &modelos) const;
    void AddItemModel(QString const &szIdModelo, QAbstractItemModel *pModelo);         // doesn't take ownership
    void GetDataSourcesItemsModels(Fuentes &fuentes) const;            // all data sources; other kinds have no model ID

    // Return the data source dialog (null if it is closed), or what it shows, with changes that aren't applied yet. If the
    // dialog is closed, lists and texts are empty; GetCurrentDataSourceEnEdicion() leaves szId unchanged.
    static VERDDataSourceDialog *GetDataSourceDialog();
    void GetDataSourcesItemsModelsEnEdicion(Fuentes &fuentes) const;
    void GetCurrentDataSourceEnEdicion(QString &szId) const;
    QString GetCurrentRelacionEnEdicion() const;
    QString GetItemModelIdRelacionEnEdicion(QString const &szRelacion) const;
    QString GetCurrentItemModelIdRelacionEnEdicion() const { return GetItemModelIdRelacionEnEdicion(GetCurrentRelacionEnEdicion()); }

    // The model ID of a data source that reads the application's records: "table;process;ordering". Report files store it.
    // Without a process, the data source reads the list that is printed. The ordering is "#FIELD,#LINK.FIELD".
    static void ComponerIdModelo(QString const &szTabla, QString const &szProceso, QString const &szOrden, QString &szId);
    // Leaves szProceso and szOrden unchanged if szId doesn't contain them.
    static void DescomponerIdModelo(QString const &szId, QString &szTabla, QString &szProceso, QString &szOrden);
    // The reference from a data source to the record of its parent: "$D{parent.dwDir}", or empty without a parent.
    static QString ComponerRelacion(QString const &szPadre);
    static QString GetPadreDeRelacion(QString szRelacion);

    static QString GetZintPath();                       // folder of the barcode program in the settings, with "/"; may be empty

    QStringList m_aszArgumentos;                        // a report file to open; "-print" or "--print" prints it

signals:
    void childAdded(QObject *pHijo);                    // queued: the child's constructor must have finished

public slots:
    void onChildAdded(QObject *pHijo);

private:
    VERDDocument *GetDocumento() const;

    QPointer<VERDMainWindow> m_pMainWindow;             // owned by its dialog
};

VCVERadizoDesigner *GetVERadizoDesigner();              // null if there is none
