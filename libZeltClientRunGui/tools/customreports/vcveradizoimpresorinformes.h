#pragma once
#include <QMap>
#include <QObject>
#include <QPointer>
#include <QSet>
#include <functional>
#include <map>
#include <memory>

class VCIdentificadorRef;
class VCMapObjeto;
class VCProcesador;
class VCProcesadorListaClient;
class VCProgressModalDialog;
class VCVERadizoEvaluator;
class VCVERadizoItemRenderingChart;
class VCVERadizoModel;
class VERadizo;

// Runs a customizable report on a list of records. Each of its data sources of the type "model" gets a model:
// with this list or, if its model id names a process, with the list that the process returns for the current
// record of the parent source. Failures are shown to the user. Use it on the thread of the process that
// prints. In the background it opens no windows.
class VCVERadizoImpresorInformes : public QObject
{
    Q_OBJECT
public:
    explicit VCVERadizoImpresorInformes(VCProcesadorListaClient *pLista);  // takes ownership, unless a process keeps it by name
    ~VCVERadizoImpresorInformes() override;

    void SetDefinicion(QString const &szXml);
    void SetFicheroDefinicion(QString const &szFichero);
    void SetParametros(QString const &szParametros);      // "id1:value1|id2:value2"
    void AddParametro(QString const &szNombre, QVariant const &valor);

    void RunToPrinter(int nCopias, bool bDialogo, QWidget *pParent, QString const &szImpresora);
    void RunToPrinter(int nCopias, VCMapObjeto const *pImpresoraLogica, QWidget *pParent);     // asks once for the real printer
    void RunToPrinterNoDialog(int nCopias, QString const &szImpresora) { RunToPrinter(nCopias, false, nullptr, szImpresora); }
    int RunToPreview();                                   // result of the window; 0 if there is nothing to show
    void RunToQtPreview();
    void RunToPDF(QString const &szFichero);
    void RunToSVG(QString const &szFichero);
    void RunToImage(QString const &szFichero);
    void RunToHTML(QString const &szFichero);
    void RunToText(QString const &szFichero, QString const &szPlantilla, bool bPlantillaEsFichero);

    bool ReInit();                                        // false: the list can't be read; sets the engine's error
    void CompruebaError() const;
    void NoSeDeshace() const;
    void FalloDeLectura(unsigned short nError);           // cancels the report; nError: code of the failed call, or 0
    void FaltaCampo(QString const &szCampo);              // shows once why a column or a total is empty
    // Returns the list that a process gives for one record. pPadre has this record, or a list of its table; szClave is then
    // the record number. The caller owns the list. Null: there is none, or the process is private.
    VCProcesadorListaClient *RunProceso(VCIdentificadorRef const &proceso, QString const &szClave, VCProcesador *pPadre);

    VERadizo *GetInforme() const { return m_pInforme.get(); }
    VCVERadizoEvaluator *GetEvaluador() const { return m_pEvaluador.get(); }
    VCVERadizoModel *GetModelo(QString const &szIdFuente) const;            // null if the data source has none

public slots:
    void onUpdateSubinformes(QString const &szDatasourceId, QString const &szData);
    void onReportStarts();
    void onReportEnds();
    void onShowQtPreviewDialog();

private:
    void Corre(std::function<void()> const &corre);
    void Falta(QString const &szError);
    bool Ordena(VCProcesadorListaClient &lista, QString const &szOrden);

    VCProcesadorListaClient *m_pLista;
    std::unique_ptr<VCVERadizoEvaluator> m_pEvaluador;
    std::unique_ptr<VCVERadizoItemRenderingChart> m_pCharts;
    std::unique_ptr<VERadizo> m_pInforme;
    std::map<QString, std::unique_ptr<VCVERadizoModel>> m_modelos;          // by model id
    QMap<QString, QPair<QString, QString>> m_fuentes;     // by the id of a source: its model id, and its parent's id
    QString m_szNombre;                                   // name of the report
    QSet<QString> m_faltan;                               // errors that were already shown
    QPointer<VCProgressModalDialog> m_pProgreso;          // during a run; owned
};
