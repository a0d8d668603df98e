#pragma once
#include "vcrunviewlista.h"
#include "vctabladirmodel.h"

class VCTableView;

// Shows the records of a list with all their fields. The user can edit, add and delete records in the table.
class VCTabladirRunView : public VCRunViewLista
{
    Q_OBJECT
public:
    explicit VCTabladirRunView(QWidget *pParent = nullptr, Qt::WindowFlags flags = {});
    ~VCTabladirRunView() override;

    // Take ownership of the list. Can be called again.
    void Init(VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla, VCTabladir *pTabladir);
    void Init(VCProcesadorListaClient *pProcesador);
    void RedimensionaColumnas();
    void Refrescar() override;
    bool TerminaEdicion() override;

    VCTabladirModel *GetModelo() const override { return m_pModelo.get(); }
    VCTableView *GetVista() const { return m_pVista; }
    int GetCurrentIndex() const override;
    bool GetMultiSeleccion(VCTabladir *pTabladir) const override;
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

public slots:
    void SelectRow(int nRow) override;                    // keeps the rows selected that already are
    void OnFichaAnadir();
    void OnFichaModificar();
    void OnFichaModificar(QModelIndex const &index);
    bool OnFichaEliminar();
    void onCopy();

signals:
    void focusIn();

private:
    void CreaMenu();

    std::unique_ptr<VCTabladirModel> m_pModelo;
    VCTableView *m_pVista;                                // child of this view
};
