/*
 * Declares the control that shows a list as cards. It takes the place of a row-based list for the
 * rest of the program: the overrides translate list positions and record numbers into cells of the
 * model, and the slots do the same for scripts and forms. The view's signals come in through the
 * private slots. Init() has to run first, since it gives the model its list and fixes the size of
 * the cards.
 */
#pragma once
#include "controls/vcpvcontrollista.h"
#include <QItemSelectionModel>

class VCCasilleroProDelegate;
class VCCasilleroProModel;
class VCDragTableView;

// Shows each record of a list as a card: a picture of the same form.
class VCPVControlCasillero : public VCPVControlLista
{
    Q_OBJECT
public:
    explicit VCPVControlCasillero(QWidget *pParent = nullptr);
    ~VCPVControlCasillero() override;

    bool Init(VCProcesadorListaClient *pProcesador) override;
    VCCasilleroProModel *GetModelo() const { return m_pModelo.get(); }
    VCCasilleroProDelegate *GetDelegado() const { return m_pDelegado; }
    VCProcesador *GetProcesadorInterno() override;
    QWidget *GetWidgetMain() override;
    VCFicha *GetFichaAtPoint(QPoint const &punto) override;
    void ResetModel() override;
    void Refrescar() override;
    // Callers must look at the result: after eSigue the edit goes on, or the control has been
    // deleted.
    ETrasFin TerminaEdicion(EFin eFin) override;          // saves the edited card without asking
    bool TecleaFila() const override;
    void setScrollHoriz(bool bHorizontal);
    QSize sizeHint() const override;

    unsigned int GetPundir(QModelIndex const &index) const override;
    unsigned int GetCurrentPundir() const override;
    void SetCurrentPundir(unsigned int nPosicion) override;
    void SelectPundir(unsigned int nPosicion) override;   // keeps the cards selected that already are
    bool EsMultiSeleccion() const override;
    bool GetMultiSeleccion(VCTabladir *pTabladir) override;
    void ClearMultiSeleccion() override;
    // Adding and removing share Marca(), which changes the selection but not the current card.
    void AddToMultiSeleccion(unsigned int nDir) override { Marca(nDir, QItemSelectionModel::Select); }
    void AddTabladirToMultiSeleccion(VCTabladir const &tabladir) override;
    void RemoveFromMultiSeleccion(unsigned int nDir) override { Marca(nDir, QItemSelectionModel::Deselect); }

public slots:
    void SelectPundirFirst() { SelectPundir(0); }
    void SelectPundirLast() { SelectPundir(unsigned(listSize() - 1)); }
    void selectAll() override;
    bool onFormularioBaja() override;
    bool onFormularioModificacionAtIndex(QModelIndex const &index);
    void onEjecutarProcesoAtIndex(QModelIndex const &index);
    void onFichaAgregada(unsigned int nDir) override;
    // Reached in two ways: from the delegate's signal, and from onFormularioBaja() after a
    // deletion through the form.
    void onFichaBorrada(unsigned int nDir) override { RemoveDir(nDir); }
    void onFichaModificada(unsigned int nDir) override;

    // --- For scripts ---
    bool isHorizontalScroll() const;
    void setHorizontalScroll() { setScrollHoriz(true); }
    void setVerticalScroll() { setScrollHoriz(false); }
    bool isAutoRowsOrCols() const;
    int getRowsOrCols() const;
    void setRowsOrCols(int nRowCols);

protected:
    void resizeEvent(QResizeEvent *pEvento) override;

private:
    void ajustTableHorizontal(bool bHorizontal);
    // The function runs before Reparte() returns, so the lambdas passed to it may capture local
    // variables by reference.
    void Reparte(std::function<void()> const &cambio);
    void AjustaAlTamano();
    void Marca(unsigned int nDir, QItemSelectionModel::SelectionFlag eComo);
    // Called on activation, and with the SimpleClick style also on pressing the left button.
    void Dispara(QModelIndex const &index);
    void onSelectChanged(QModelIndex indexCurrent, QModelIndex indexPrevious);
    void onItemActivated(QModelIndex const &index);
    void onItemClicked(QModelIndex const &index);
    void onItemClickedDispara(QModelIndex const &index);
    void onItemDoubleClicked(QModelIndex const &index);

    // Declared before the view and the delegate because members are created in this order and the
    // delegate's constructor receives the model.
    std::unique_ptr<VCCasilleroProModel> m_pModelo;
    VCDragTableView *m_pVista;                            // child of this control; owns the delegate
    VCCasilleroProDelegate *m_pDelegado;
    // Stays 0 x 0 until Init() finds a form.
    QSize m_casilla {0, 0};                               // size of the form
    // Lets onSelectChanged() tell a new current record from the same one in another cell. 0 means
    // none.
    unsigned int m_nDirAnunciada = 0;                     // current record of which handlers were last informed
};
