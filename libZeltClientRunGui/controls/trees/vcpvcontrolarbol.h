/*
 * Declares a tree control that fills in the list operations its base leaves to each kind of tree:
 * adding and removing single records, finding and selecting them by number or position, and
 * reacting when a record is added, changed or deleted. The model and the view belong to
 * VCPVControlDeArbol, so the methods here work on those two objects and the class adds no data of
 * its own.
 */
#pragma once
#include "vcpvcontroldearbol.h"

class VCArbolProModel;

// Shows the records of a list as a tree, which is based on their codes.
class VCPVControlArbol : public VCPVControlDeArbol
{
    Q_OBJECT
public:
    explicit VCPVControlArbol(QWidget *pParent = nullptr);

    bool Init(VCProcesadorListaClient *pProcesador) override;
    VCArbolProModel *GetModelo() const;
    VCFicha *GetFichaAtPoint(QPoint const &punto) override;

    void SetTabladir(VCTabladir *pTabladir) override;
    void AddDir(unsigned int nDir) override;
    void RemoveDir(unsigned int nDir) override;
    void RemoveAt(unsigned int nPosicion) override;

    unsigned int GetPundir(QModelIndex const &index) const override;
    unsigned int GetCurrentPundir() const override;
    void SetCurrentPundir(unsigned int nPosicion) override;
    void SelectDir(unsigned int nDir) override;
    void ClearMultiSeleccion() override;
    void AddToMultiSeleccion(unsigned int nDir) override;
    void RemoveFromMultiSeleccion(unsigned int nDir) override;

    void connectSelectChanged();
    void disconnectSelectChanged();

public slots:
    void selectAll() override;
    bool onFormularioBaja() override;
    void onFichaAgregada(unsigned int nDir) override;
    // Treats a deleted record as a plain removal, so a change to RemoveDir also changes what
    // happens after a deletion.
    void onFichaBorrada(unsigned int nDir) override { RemoveDir(nDir); }
    void onFichaModificada(unsigned int nDir) override;

protected slots:
    bool onFormularioModificacionAtIndex(QModelIndex const &index);
    void onSelectChanged(QModelIndex const &indexCurrent, QModelIndex const &indexPrevious);
    void onItemActivated(QModelIndex const &index);
    void onItemClicked(QModelIndex const &index);
    void onItemClickedDispara(QModelIndex const &index);
    void onItemDoubleClicked(QModelIndex const &index);

private:
    void ReponeActual();
    void Recoloca(unsigned int nDir);
};
