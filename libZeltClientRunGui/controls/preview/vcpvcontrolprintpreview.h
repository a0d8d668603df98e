#pragma once
#include "controls/vcpvcontrollista.h"

class QActionGroup;
class QComboBox;
class QLabel;
class QLineEdit;
class QPrintPreviewWidget;
class VCImpresorInformes;

// A report over its list on the screen, as it would be printed, with what turns its pages and prints it.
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
    void PonCerrar();                                     // an entry of the toolbar that asks who holds the control to close it

    VCProcesador *GetProcesadorInterno() override;
    QWidget *GetWidgetMain() override;
    void ResetModel() override;
    void Refrescar() override;
    Comando GetComando(int nAccion) override;

    bool GetMultiSeleccion(VCTabladir *) override { return false; }          // nothing is selected on paper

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
    double zoomFactor() const;                            // 1 is the paper's own size; to be set in per cent of it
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
    bool AdmiteOtroOrden(QString const &szTitulo);        // else the user is told
    template <typename Prepara> void ImprimeEn(Prepara prepara);

    std::unique_ptr<VCImpresorInformes> m_pImpresor;      // holds the list and the printer that the preview draws for
    QPrintPreviewWidget *m_pVista = nullptr;
    int m_nImprimiendo = 0;                               // prints under way: the preview isn't drawn meanwhile
    bool m_bIncompleta = false;                           // the report was cancelled, or a record couldn't be read
    bool m_bHojaElegida = false;                          // the user has set the page up: it is printed so, too
    bool m_bAntigua = false;                              // records have changed while nobody saw it
    QLineEdit *m_pPagina = nullptr;
    QLabel *m_pPaginas = nullptr;
    QComboBox *m_pZoom = nullptr;
    QActionGroup *m_pAjuste = nullptr;                    // width, page
    QActionGroup *m_pOrientacion = nullptr;               // as Orientation
    QActionGroup *m_pNavegacion = nullptr;                // first, previous, next, last
    QActionGroup *m_pModo = nullptr;                      // as ViewMode
};
