/*
 * Declares the control that joins a GridKit grid, which draws and arranges the rows, with a
 * VCTitanGridModel, which holds the list and the row being edited. Callers use it through the
 * VCPVControlLista interface, and Init() must succeed before the rest is used. Methods with a
 * position work on places in the list, while those with nDir work on record numbers, where 0
 * stands for no record. Layouts have two sources: a default kept in memory and a file of the user.
 */
#pragma once
#include "controls/vcpvcontrollista.h"
#include "gridkit/gridtypes.h"
#include <QBuffer>

class VCPrintOutput;
class VCTitanGridModel;
namespace GridKit {
class Grid;
class GridViewBase;
}

// The advanced grid. The user can sort, group, filter and sum up the records. This doesn't change the list: places
// always refer to the list, not to the screen.
class VCPVControlTitanGrid : public VCPVControlLista
{
    Q_OBJECT
public:
    // print() takes these as plain int values: Portrait is 0 and Landscape is 1.
    enum Orientation { Portrait, Landscape };
    Q_ENUM(Orientation)
    // Numbers as in QPageSize.
    enum PaperSize {
        // An entry without a number is the previous one plus 1, so the order of the names matters:
        // A1 is 6, A3 is 8, then A4 restarts at 0 and A6 is 10. Moving a name changes its value
        // and those after it.
        A0 = 5, A1, A2, A3, A4 = 0, A5 = 9, A6, A7, A8, A9, B0, B1, B2 = 17, B3, B4, B5 = 1, B6 = 20, B7, B8, B9, B10 = 16,
        // The same counting gives Comm10E 25, DLE 26, Ledger 28 and Custom 30.
        C5E = 24, Comm10E, DLE, Executive = 4, Folio = 27, Ledger, Legal = 3, Letter = 2, Tabloid = 29, Custom
    };
    Q_ENUM(PaperSize)

    explicit VCPVControlTitanGrid(QWidget *pParent = nullptr);
    // Defined in the .cpp because m_pModelo needs the complete VCTitanGridModel to delete it, and
    // here the class is only declared.
    ~VCPVControlTitanGrid() override;

    bool Init(VCProcesadorListaClient *pProcesador) override;
    // The control keeps the ownership, so the pointer is valid only as long as the control.
    VCTitanGridModel *GetModelo() const { return m_pModelo.get(); }
    GridKit::Grid *GetGrid() const { return m_pGrid; }

    VCProcesador *GetProcesadorInterno() override;
    std::shared_ptr<VCProcesador> SinOcultas(VCProcesador *pLista) override;
    QWidget *GetWidgetMain() override;
    VCFicha *GetFichaAtPoint(QPoint const &punto) override;
    void ResetModel() override;
    void Refrescar() override;
    ETrasFin TerminaEdicion(EFin eFin) override;
    bool TecleaFila() const override;
    Comando GetComando(int nAccion) override;

    void SetTabladir(VCTabladir *pTabladir) override;
    void AddTabladir(VCTabladir *pTabladir) override;
    void RemoveTabladir(VCTabladir *pTabladir) override;
    void cruzarTabladir(VCTabladir *pTabladir) override;
    void AddDir(unsigned int nDir) override;
    void RemoveAt(unsigned int nPosicion) override;

    // An invalid index gives SinPosicion.
    unsigned int GetPundir(QModelIndex const &index) const override;
    unsigned int GetCurrentPundir() const override;
    void SetCurrentPundir(unsigned int nPosicion) override;                  // doesn't work for a record that the filter hides
    bool EsMultiSeleccion() const override;
    bool GetMultiSeleccion(VCTabladir *pTabladir) override;
    void ClearMultiSeleccion() override;
    void AddToMultiSeleccion(unsigned int nDir) override;
    void RemoveFromMultiSeleccion(unsigned int nDir) override;

    // --- Layout (vcpvcontroltitangrid_salidas.cpp) ---
    QString GetPathLayoutFile();                          // creates the folder; empty if the names aren't plain file names
    // Init() calls it once the columns are ready and before loadLayoutFromFile().
    void saveDefaultLayout();
    void loadDefaultLayout();
    void loadLayoutFromFile();

    QSize sizeHint() const override;
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

public slots:
    void onFichaAgregada(unsigned int dir) override;
    void onFichaBorrada(unsigned int nDir) override;
    void onFichaModificada(unsigned int nDir) override;
    bool onFormularioBaja() override;
    bool onFormularioModificacion() override;
    void onQuitar() override;
    void onCopy() override;
    void selectAll() override;

    void onPrint();
    void onExportToPDF();
    void resetLayoutToDefault();
    void saveLayoutToFile();
    // Without arguments it asks the user with a dialog; the version with arguments prints
    // directly.
    void print() { onPrint(); }
    // Margins are in dots of the printer. If the printer is unknown, prints nothing.
    void print(QString szPrinterName, bool bHighRes, int nPaperSize, int nOrientacion, double nMarginLeft, double nMarginTop,
               double nMarginRight, double nMarginBottom);
    void printToFile() { onExportToPDF(); }
    // An empty path does nothing.
    void printToFile(QString szPathFile);

protected:
    QAbstractItemModel *GetModeloExportado() override;
    void ModificaFichas(VCCambioLista const &modifica) override;
    void showEvent(QShowEvent *pEvento) override;

private:
    GridKit::GridViewBase *GetVista() const;
    void InitColumnas();
    void InitMenu(VCMapObjeto const *pMapGrid);
    void ConectaVista();
    // Common last step of printing and of the PDF export. Reports failures to the user itself.
    void Imprime(VCPrintOutput &salida);
    QModelIndex GetIndexActual() const;

    void onSelectChanged(int nOldRowIndex, int nRowIndex);
    void onItemActivated(GridKit::EditorEventArgs *pEditorEventArgs);
    void onItemClicked(GridKit::RowClickEventArgs *pArg);
    void onItemDoubleClicked(GridKit::RowClickEventArgs *pArg);
    bool onFormularioModificacionAtIndex(QModelIndex const &index);
    void onContextMenu(GridKit::ContextMenuEventArgs *pArgs);
    void onSummaryTextChanging(GridKit::SummaryTextEventArgs *pArg);

    // Must outlive the columns of the view, so the destructor takes it out of the view first.
    std::unique_ptr<VCTitanGridModel> m_pModelo;
    // Child widget of this control, deleted by Qt.
    GridKit::Grid *m_pGrid;
    QMenu *m_pMenuContexto = nullptr;                     // null: no menu
    QBuffer m_layoutDefecto;                              // layout as the map object defines it
    // True after the first show with a main object.
    bool m_bMostrada = false;
};
