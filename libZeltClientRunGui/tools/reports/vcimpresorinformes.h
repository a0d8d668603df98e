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

// Prints a report over the records of a list: the list processor's main object. First it is told where to, then Run. GUI
// thread.
class VCImpresorInformes
{
public:
    explicit VCImpresorInformes(VCProcesadorListaClient *pLista);            // takes it over, unless a process keeps it
    virtual ~VCImpresorInformes();

    // --- Where to (vcimpresorinformes_salida.cpp). False: nowhere, and nothing is to be printed. Each sets the range back
    // to all pages ---
    bool InitPrinterDefault();
    bool InitPrinterModeScreen();
    bool InitPrinterModeHigh();
    bool InitPrinterModeFile(QString const &szFichero);                      // PDF, unless its name ends otherwise
    bool InitPrinterFromSysPrinter(QString const &szNombre, bool bAltaResolucion);
    bool InitPrinterFromDialog(QWidget *pParent);
    bool InitPrinterFromInforme(QWidget *pParent, VCMapObjeto const *pImpresoraLogica);  // null: as the report says
    bool InitPrinterLogicaDesdePreview(QWidget *pParent);
    bool InitPrinterFicheroInforme(QWidget *pParent);                        // the report's file; without one it asks
    void SetPrintOutput(VCPrintOutput *pSalida);                             // takes it over
    VCPrintOutput *GetPrintOutput() const { return m_pSalida.get(); }
    std::unique_ptr<VCPrintOutput> CambiaSalida(std::unique_ptr<VCPrintOutput> pSalida);    // as it is; gives back the one before
    void SetHoja(QPageLayout const &hoja) { m_hoja = hoja; }                 // for what comes, instead of the report's own
    void SetRangoPaginas(int nPrimera, int nUltima);                         // from 1; 0, 0: all

    VCProcesadorListaClient *GetLista() const { return m_pLista.get(); }

    // False: nothing came of it, and the user was told, or has cancelled it. Without records a file or a preview holds a sheet that says so.
    bool Run(bool bVistaPrevia = false);
    // Only the last of as many pages as there are rectangles, each of the size of its own.
    bool RunPageVariable(QList<QRect> const &rects);

    // Hundredths of an inch in dots of the output.
    int CentInchToPixels(int nCentesimas) const;
    QSize CentInchToPixels(QSize const &size) const { return {CentInchToPixels(size.width()), CentInchToPixels(size.height())}; }
    QRect CentInchToPixels(QRect const &rect) const;

private:
    VCMapObjeto const *GetInforme() const;
    QString GetTitulo() const;                            // the report's name, or else its identifier
    bool OrdenaPorAgrupamientos();                                           // false: as Run's
    bool Imprime(std::function<bool(QPainter &)> const &pinta);
    bool NoImprime(QString const &szMotivo) const;        // tells it; false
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
    QList<QRect> m_rectsPagina;                           // of pages that differ from the output's
    bool m_bTodasLasPaginas = true;
    int m_nPrimeraPagina = 0;
    int m_nUltimaPagina = 0;
};
