#pragma once
#include "controls/vcpvcontrollista.h"

class QActionGroup;
class QComboBox;
class QLabel;
class QLineEdit;
class QPrintPreviewWidget;
class VCImpresorInformes;

// Print preview of a report for its list. The toolbar changes the page and the zoom, and prints.
class VCPVControlPrintPreview : public VCPVControlLista
{
    Q_OBJECT
public:
    enum Orientation { Portrait, Landscape };
    Q_ENUM(Orientation)
    enum ViewMode { SinglePageView, FacingPagesView, AllPagesView };
    Q_ENUM(ViewMode)

    explicit VCPVControlPrintPreview(QWidget *pParent = nullptr);
    ~VCPVControlPrintPreview() override;

    bool Init(VCProcesadorListaClient *pProcesador) override;
    void PonCerrar();                                     // adds a button that emits cerrar()

    VCProcesador *GetProcesadorInterno() override;
    QWidget *GetWidgetMain() override;
    void ResetModel() override;
    void Refrescar() override;
    Comando GetComando(int nAccion) override;

    bool GetMultiSeleccion(VCTabladir *) override { return false; }          // a preview has no selection

public slots:
    void onInvertirOrden() override;
    void onOrdenar() override;
    void onQuitar() override {}

    int pageCount() const;
    int currentPage() const;                              // from 1
    void setCurrentPage(int nPage);
    int orientation() const;
    void setOrientation(int nOrientation);
    bool isFitting() const;
    void fitInView();
    void fitToWidth();
    double zoomFactor() const;                            // 1: original size. setZoomFactor() uses percent
    void setZoomFactor(double factor);
    int viewMode() const;
    void setViewMode(int nViewMode);
    void print() { onPrint(); }
    void print(QString const &szPrinterName, bool bHighRes);
    void printToFile() { onPrintToFile(); }
    void printToFile(QString const &szPathFile);

signals:
    void cerrar();

protected:
    void MuestraLista() override;
    void showEvent(QShowEvent *pEvento) override;

private:
    void PonBarra();
    void DoImpresion();
    void onPreviewChanged();
    void onZoom(double factor);
    void onZoomFactorChanged();
    void onPageSetup();
    void onPrint();
    void onPrintToFile();
    void setFitting(bool bAjusta);
    bool AdmiteOtroOrden(QString const &szTitulo);        // false: not possible; has shown the user why
    template <typename Prepara> void ImprimeEn(Prepara prepara);

    std::unique_ptr<VCImpresorInformes> m_pImpresor;      // owns the list and the printer for the preview
    QPrintPreviewWidget *m_pVista = nullptr;
    int m_nImprimiendo = 0;                               // number of running prints; above 0 the preview isn't updated
    bool m_bIncompleta = false;                           // true: the report was cancelled, or a record couldn't be read
    bool m_bHojaElegida = false;                          // true: the user has set up the page; also used for printing
    bool m_bAntigua = false;                              // true: records have changed while the control was hidden
    QLineEdit *m_pPagina = nullptr;
    QLabel *m_pPaginas = nullptr;
    QComboBox *m_pZoom = nullptr;
    QActionGroup *m_pAjuste = nullptr;                    // fit to width, fit to page
    QActionGroup *m_pOrientacion = nullptr;               // in the order of Orientation
    QActionGroup *m_pNavegacion = nullptr;                // first, previous, next, last
    QActionGroup *m_pModo = nullptr;                      // in the order of ViewMode
};
