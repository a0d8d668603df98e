#pragma once
#include "controls/vcpvcontrollista.h"
#include <QAbstractItemDelegate>
#include <QHash>

class VCFootView;
class VCImagen;
class VCMapRejillaTableView;
class VCRejillaDelegate;
class VCRejillaModel;

// A grid with the records of a list, and with totals below. Records are edited in their forms or, if the grid is editable,
// in the grid itself: one row at a time, cell by cell.
class VCPVControlRejilla : public VCPVControlLista
{
    Q_OBJECT
public:
    enum DataType { TypeNone, TypeString, TypeNumber, TypeDate, TypeTime, TypeDateTime, TypeImage };
    Q_ENUM(DataType)

    explicit VCPVControlRejilla(QWidget *pParent = nullptr);
    ~VCPVControlRejilla() override;

    bool Init(VCProcesadorListaClient *pProcesador) override;
    VCProcesador *GetProcesadorInterno() override;
    void ResetModel() override;
    void Refrescar() override;
    void ResetInterfaz() override { ShowHideColumnas(); }
    VCFicha *GetFichaAtPoint(QPoint const &punto) override;
    QWidget *GetWidgetMain() override;
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;
    QWidget *GetParentWidgetForDialogs() override;
    unsigned int GetPundir(QModelIndex const &index) const override { return unsigned(index.row()); }
    unsigned int GetCurrentPundir() const override;
    void SetCurrentPundir(unsigned int nPosicion) override;

    void SetTabladir(VCTabladir *pTabladir) override;
    void AddTabladir(VCTabladir *pTabladir) override;
    void RemoveTabladir(VCTabladir *pTabladir) override;
    void cruzarTabladir(VCTabladir *pTabladir) override;
    void AddDir(unsigned int nDir) override;
    void RemoveAt(unsigned int nPosicion) override;
    bool EsMultiSeleccion() const override;
    bool GetMultiSeleccion(VCTabladir *pTabladir) override;
    void ClearMultiSeleccion() override;
    void AddToMultiSeleccion(unsigned int nDir) override;
    void AddTabladirToMultiSeleccion(VCTabladir const &tabladir) override;
    void RemoveFromMultiSeleccion(unsigned int nDir) override;

    bool Permite(EFormulario eFormulario) const override;
    Comando GetComando(int nAccion) override;

    void ShowHideColumnas();                              // applies the conditions and the choices of scripts
    void GetColumnasInvisibles(QList<int> &columnas) const;
    VCRejillaModel *GetModelo() const { return m_pModelo.get(); }
    VCMapRejillaTableView *GetVista() const { return m_pVista; }

    // --- Editing (vcpvcontrolrejilla_edicion.cpp) ---
    ETrasFin TerminaEdicion(EFin eFin) override;
    bool TecleaFila() const override;
    QWidget *GetCurrentControlEdicion() const;            // null: no editor is open
    QMenu *GetMenuColumna(VCMapObjeto const *pColumna) const { return m_menusColumna.value(pColumna); }
    void EditaColumna(VCIdentificadorPrimario const &idColumna) override;
    // Pass events of an editor on to the handlers, with the editor's column.
    void emitSignalEditorColumna(QWidget *pEditor, VCIdentificadorPrimario const &idColumna, QEvent *pEvento, bool *pbOK);
    void emitSignalEditorColumna(QWidget *pEditor, VCIdentificadorPrimario const &idColumna, EMISignalEventoConnect eSignal, bool *pbOK);
    // Called by the menu of a cell editor: for masters of the edited record.
    using VCPVControlLista::onMaestroAlta;
    using VCPVControlLista::onMaestroEdicion;
    using VCPVControlLista::onMaestroLocalizar;
    void onMaestroAlta(VCIdentificadorPrimario const &idCampo, VCIdentificadorTotal const &formulario) override;
    void onMaestroEdicion(VCIdentificadorPrimario const &idCampo, VCIdentificadorTotal const &formulario) override;
    void onMaestroLocalizar(VCIdentificadorPrimario const &idCampo, VCIdentificadorTotal const &localizador) override;

public slots:
    void selectAll() override;
    bool showGrid() const;
    void setShowGrid(bool bShow);
    bool isSortingEnabled() const;
    void setSortingEnabled(bool bSet);
    int columnCount() const;
    int visibleColumnCount() const;
    bool isColumnHidden(int nCol) const;
    void setColumnVisible(int nCol, bool bVisible);
    void resetColumnVisibility(int nCol);
    int columnWidth(int nCol) const;
    void setColumnWidth(int nCol, int nWidth);
    void resizeColumnToContents(int nCol);
    void resizeColumnsToContents();
    bool isRowHidden(int nRow) const;
    void setRowVisible(int nRow, bool bVisible);
    void resizeRowToContents(int nRow);
    void resizeRowsToContents();
    void editItem(int nRow, int nCol = -1);
    void editItem(int nRow, QString szIdCol);
    int dataType(int nCol) const;
    QVariant data(int nRow, int nCol) const;
    void dataImage(int nRow, int nCol, VCImagen *pImagen) const;
    void EditCol();

    bool onFormularioAlta() override;
    bool onFormularioBaja() override;
    bool onFormularioModificacion() override;
    void onQuitar() override;
    void onCopy() override;
    void onFichaAgregada(unsigned int nDir) override;
    void onFichaBorrada(unsigned int nDir) override;
    void onFichaModificada(unsigned int nDir) override;

protected:
    QAbstractItemModel *GetModeloExportado() override;

private:
    enum EVisible : qint8 { eSegunCondicion, eOculta, eVisible };

    // --- Set-up ---
    void PonPie(VCMapObjeto const *pRejilla);
    void PonMenuYTeclas(VCMapObjeto const *pRejilla);
    void PonMenusDeColumnas();

    // --- Rows and columns ---
    int GetFilas() const;                                 // in the list, without a new row
    void SetFilaActual(int nFila);                        // -1: no row
    void ReponeActual();
    void PonAnchosPie();
    void onPieChanged();
    void onVerticalSectionPressed(int nFila);
    void onSelectChanged(QModelIndex actual, QModelIndex anterior);
    void onItemActivated(QModelIndex const &index);
    void onItemClicked(QModelIndex const &index);
    bool onFormularioModificacionAtIndex(QModelIndex const &index);

    // --- Editing ---
    void ConectaEdicion();
    void SetEditando(bool bEditando);                     // true: moving to another cell opens its editor
    void CierraEditor(std::function<void()> const &entretanto);              // discards its value; calls entretanto meanwhile
    void OnEnLineaAlta();
    void OnEnLineaBaja() { onFormularioBaja(); }
    void OnEnLineaModificacion();
    void EditaCelda(int nFila, int nColumna);
    int PrimeraEditable(int nFila) const;
    void Reabre();                                        // opens an editor in the cell where the edit of the row began
    void onCreadoControl(QModelIndex const &index);
    void onCloseControl(QWidget *pEditor, QAbstractItemDelegate::EndEditHint hint);
    void onCloseEditor(QWidget *pEditor, QAbstractItemDelegate::EndEditHint hint);
    void onEventoFocusOutControlCancelado();
    void onIniciadaEdicionFicha();
    void onRechazadoInicioEdicionFicha();
    void onFocoFuera();

    std::unique_ptr<VCRejillaModel> m_pModelo;            // owns the processor after Init()
    VCMapRejillaTableView *m_pVista;                      // child of this control, like the next two
    VCRejillaDelegate *m_pDelegado;
    VCFootView *m_pPie = nullptr;                         // null: no totals
    QHash<VCMapObjeto const *, QMenu *> m_menusColumna;   // for the editors of a column; owned by their parent
    QList<EVisible> m_visibles;                           // by column
    VCIdentificadorPrimario m_idColumnaEditar;            // column that EditCol() opens
    bool m_bEventos = true;                               // false: an editor is being closed; handlers get no events
    QAbstractItemDelegate::EndEditHint m_ultimoCierre = QAbstractItemDelegate::NoHint;
};
