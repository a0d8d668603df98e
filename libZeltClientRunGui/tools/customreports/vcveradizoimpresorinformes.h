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

// Runs a customizable report over a list of records. Each of its data sources of the type "model" gets a model: over that
// list, or, when its model id names a process, over the list which that gives for the current record of the parent source.
// A run that fails tells the user. In the thread of the process that prints; in the background there are no windows.
class VCVERadizoImpresorInformes : public QObject
{
    Q_OBJECT
public:
    explicit VCVERadizoImpresorInformes(VCProcesadorListaClient *pLista);  // takes it over, unless a process keeps it by name
    ~VCVERadizoImpresorInformes() override;

    void SetDefinicion(QString const &szXml);
    void SetFicheroDefinicion(QString const &szFichero);
    void SetParametros(QString const &szParametros);      // "id1:value1|id2:value2"
    void AddParametro(QString const &szNombre, QVariant const &valor);

    void RunToPrinter(int nCopias, bool bDialogo, QWidget *pParent, QString const &szImpresora);
    void RunToPrinter(int nCopias, VCMapObjeto const *pImpresoraLogica, QWidget *pParent);     // asks once which printer that is
    void RunToPrinterNoDialog(int nCopias, QString const &szImpresora) { RunToPrinter(nCopias, false, nullptr, szImpresora); }
    int RunToPreview();                                   // the window's result; 0 when there is nothing to show
    void RunToQtPreview();
    void RunToPDF(QString const &szFichero);
    void RunToSVG(QString const &szFichero);
    void RunToImage(QString const &szFichero);
    void RunToHTML(QString const &szFichero);
    void RunToText(QString const &szFichero, QString const &szPlantilla, bool bPlantillaEsFichero);

    bool ReInit();                                        // false, with the engine's error set: the list can't be read
    void CompruebaError() const;
    void NoSeDeshace() const;
    void FalloDeLectura(unsigned short nError);           // ends the run; the code of the call that failed, or 0
    void FaltaCampo(QString const &szCampo);              // tells, once, why a column or a total is empty
    // The list that a process gives for one record: a record processor's own, or the one of a list's table whose position
    // szClave is. The caller's; null without one, and for a private process.
    VCProcesadorListaClient *RunProceso(VCIdentificadorRef const &proceso, QString const &szClave, VCProcesador *pPadre);

    VERadizo *GetInforme() const { return m_pInforme.get(); }
    VCVERadizoEvaluator *GetEvaluador() const { return m_pEvaluador.get(); }
    VCVERadizoModel *GetModelo(QString const &szIdFuente) const;            // of a data source; null when it has none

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
    QString m_szNombre;                                   // of the report
    QSet<QString> m_faltan;                               // the errors that have been told
    QPointer<VCProgressModalDialog> m_pProgreso;          // during a run; owned
};
