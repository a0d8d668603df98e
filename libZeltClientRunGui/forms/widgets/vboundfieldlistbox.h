/*
 * Shows the records of a linked table as rows of a list view; the base classes read and set the
 * choice by row number, through GetFila() and PonFila().
 */
#pragma once
#include "listadeeleccion.h"
#include "registrosenlazados.h"
#include <QListView>

// List for a pointer field. Offers all records of the linked table.
class VBoundFieldListBox : public VListaDeEleccion<QListView>, public VCRegistrosEnlazados
{
    Q_OBJECT
    Q_PROPERTY(int count READ count)
    Q_PROPERTY(int currentRow READ currentRow WRITE setCurrentRow)
public:
    explicit VBoundFieldListBox(QWidget *pParent = nullptr);
    ~VBoundFieldListBox() override;

    int count() const { return m_modelo.rowCount(); }
    // With no current item, as in an empty list, the index is invalid and gives -1.
    int currentRow() const { return currentIndex().isValid() ? currentIndex().row() : -1; }
    void setCurrentRow(int nFila);                        // -1: none

signals:
    void currentRowChanged(int nCurSel);

private:
    int GetFila() const override { return currentRow(); }
    void PonFila(int nFila) override { setCurrentRow(nFila); }
};
