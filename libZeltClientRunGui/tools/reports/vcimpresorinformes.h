#pragma once
#include "processes/vcprocesadorpropio.h"
#include <QList>
#include <QPageLayout>
#include <QRect>
#include <functional>
#include <memory>
#include <optional>

class QPainter;
class QWidget;
class VCIdentificadorRef;
class VCMapObjeto;
class VCPrintOutput;
class VCProcesadorListaClient;
class VCProgressModalDialog;

// Prints a report on the records of a list. The report is the main object of the list processor. First select the output,
// then call Run(). In the background it opens no dialogs.
class VCImpresorInformes
{
public:
    explicit VCImpresorInformes(VCProcesadorListaClient *pLista);            // takes ownership, unless a process keeps it in memory
    virtual ~VCImpresorInformes();

    // --- Output (vcimpresorinformes_salida.cpp). False: there is none, so don't print. All pages are printed, unless the
    //     user selects some in the dialog of InitPrinterFromDialog() ---
    bool InitPrinterDefault();
    bool InitPrinterModeScreen();
    bool InitPrinterModeHigh();
    bool InitPrinterModeFile(QString const &szFichero);                      // a PDF file if the name ends with .pdf
    bool InitPrinterFromSysPrinter(QString const &szNombre, bool bAltaResolucion);
    bool InitPrinterFromDialog(QWidget *pParent);
    bool InitPrinterFromInforme(QWidget *pParent, VCMapObjeto const *pImpresoraLogica);  // null: the report's own output
    bool InitPrinterLogicaDesdePreview(QWidget *pParent);
    bool InitPrinterFicheroInforme(QWidget *pParent);                        // the report's file; if it has none, asks the user
    void SetPrintOutput(VCPrintOutput *pSalida);                             // takes ownership
    VCPrintOutput *GetPrintOutput() const { return m_pSalida.get(); }
    std::unique_ptr<VCPrintOutput> CambiaSalida(std::unique_ptr<VCPrintOutput> pSalida);    // returns the previous one
    void SetHoja(QPageLayout const &hoja) { m_hoja = hoja; }                 // for the next outputs, instead of the report's own
    void SetRangoPaginas(int nPrimera, int nUltima);                         // from 1; 0, 0: all

    VCProcesadorListaClient *GetLista() const { return m_pLista.get(); }

    // False: it was cancelled, or a failure was shown to the user. Without records, a file
    // or a preview contains a page that says so.
    bool Run(bool bVistaPrevia = false);
    // Prints only the last page. rects has the area of each page up to this one.
    bool RunPageVariable(QList<QRect> const &rects);

    // Convert hundredths of an inch to dots of the output.
    int CentInchToPixels(int nCentesimas) const;
    QSize CentInchToPixels(QSize const &size) const { return {CentInchToPixels(size.width()), CentInchToPixels(size.height())}; }
    QRect CentInchToPixels(QRect const &rect) const;

private:
    VCMapObjeto const *GetInforme() const;
    QString GetTitulo() const;                            // the report's name, or else its identifier
    bool OrdenaPorAgrupamientos();                                           // false: like Run()
    bool Imprime(std::function<bool(QPainter &)> const &pinta);
    bool NoImprime(QString const &szMotivo) const;        // shows the reason; returns false
    QRect GetRectPagina(int nPagina) const;
    QString GetTextoSinFichas() const;
    std::unique_ptr<VCProgressModalDialog> CreaProgreso() const;

    void InitPrinterAvanzado(bool bReintenta);
    void InitPrinterMargenes(bool bReintenta);
    bool InitPrinterFromLogica(VCIdentificadorRef const &impresora);
    bool PideFichero(QWidget *pParent, QString &szFichero) const;

    VCProcesadorPropio<VCProcesadorListaClient> m_pLista;
    std::unique_ptr<VCPrintOutput> m_pSalida;
    std::optional<QPageLayout> m_hoja;
    QList<QRect> m_rectsPagina;                           // areas of pages that differ from the output's
    bool m_bTodasLasPaginas = true;
    int m_nPrimeraPagina = 0;
    int m_nUltimaPagina = 0;
};
