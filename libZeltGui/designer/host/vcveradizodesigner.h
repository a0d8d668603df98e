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

// Opens the report designer, modally, over an application's data, and adapts its dialogs as they are made. The four hooks
// bring what only the application knows. There is one at a time.
class VCVERadizoDesigner : public QObject
{
    Q_OBJECT
public:
    using Fuentes = QList<QPair<QString, QString>>;     // the id of each data source and its model id

    VCVERadizoDesigner();
    ~VCVERadizoDesigner() override;

    int ExecDialog(QWidget *pParent);                   // meanwhile the application, and so its settings, is called "ExtReport"
    VERDMainWindow *CreateMainWindow(QWidget *pParent);
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

    virtual VCVERadizoFieldEditControl *CreateFieldEditControl(bool bEsScript) = 0;    // these two without a parent
    virtual VCVERadizoDatasourceControl *CreateDatasourceControl() = 0;
    virtual void CreateModelosDataSources() = 0;        // one for each model id of the active report that has none
    virtual void ModificaGraphPropDialog(QWidget *pDialogo) = 0;

    // Of the active report, during ExecDialog.
    void ActualizaModelosDataSources();
    void GetItemModels(QHash<QString, QAbstractItemModel *> &modelos) const;
    void AddItemModel(QString const &szIdModelo, QAbstractItemModel *pModelo);         // it stays the caller's
    void GetDataSourcesItemsModels(Fuentes &fuentes) const;            // all of them; those of other kinds without a model id

    // The item-model data sources as their dialog has them, not yet applied; none while it is closed.
    static VERDDataSourceDialog *GetDataSourceDialog();
    void GetDataSourcesItemsModelsEnEdicion(Fuentes &fuentes) const;
    void GetCurrentDataSourceEnEdicion(QString &szId) const;
    QString GetCurrentRelacionEnEdicion() const;
    QString GetItemModelIdRelacionEnEdicion(QString const &szRelacion) const;
    QString GetCurrentItemModelIdRelacionEnEdicion() const { return GetItemModelIdRelacionEnEdicion(GetCurrentRelacionEnEdicion()); }

    // The model id of a data source over the application's records: "table;process;ordering". It is stored in report files.
    // Without a process the rows are the list that is printed; the ordering is "#FIELD,#LINK.FIELD".
    static void ComponerIdModelo(QString const &szTabla, QString const &szProceso, QString const &szOrden, QString &szId);
    static void DescomponerIdModelo(QString const &szId, QString &szTabla, QString &szProceso, QString &szOrden);    // absent: untouched
    // How a data source names its parent's record: "$D{parent.dwDir}"; empty without a parent.
    static QString ComponerRelacion(QString const &szPadre);
    static QString GetPadreDeRelacion(QString szRelacion);

    static QString GetZintPath();                       // the user's folder of the barcode program, with its "/"; or empty

    QStringList m_aszArgumentos;                        // a report file to open; "-print" or "--print" prints it

signals:
    void childAdded(QObject *pHijo);                    // once the event loop turns: its constructor has ended by then

public slots:
    void onChildAdded(QObject *pHijo);

private:
    VERDDocument *GetDocumento() const;

    QPointer<VERDMainWindow> m_pMainWindow;             // its dialog's
};

VCVERadizoDesigner *GetVERadizoDesigner();              // null when there is none
