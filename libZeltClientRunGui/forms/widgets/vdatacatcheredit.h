#pragma once
#include "vcedicionbuscadora.h"
#include <memory>

class VCKorlanRegisterListObjectForScript;
class VCMainSucursalRun;
class VCProcesador;
class VRegister;

// Finds ("catches") a record of a table by one of its fields. Doesn't set a field of the form: connect to valueChanged(),
// and read the values from GetFicha(). This record is empty if the text names none.
class VDataCatcherEdit : public VCEdicionBuscadora
{
    Q_OBJECT
public:
    explicit VDataCatcherEdit(QWidget *pParent = nullptr);
    ~VDataCatcherEdit() override;

    void Init(VCMainSucursalRun *pSucursal, VCIdentificadorRef const &tabla, VCIdentificadorPrimario const &idCampo);
    // Use the settings of a control or column. The processor or the record computes the
    // formulas of its subindexers. Don't take ownership.
    void Init(VCMapObjeto const *pObjeto, VCProcesador *pProcesador);
    void Init(VCMapObjeto const *pObjeto, VCClientFicha *pFicha);
    void SetFicha(VCClientFicha *pFicha);                 // selects a copy of that record; null: none
    void SetFichaInicial(VCFormula const &puntero, VCClientFicha *pFicha);       // selects the master of that pointer field
    VCClientFicha *GetFicha() const { return m_pFicha.get(); }           // null before Init(), or without a table
    VCMapObjeto const *GetMOCampo() const;

    unsigned int GetDirElegido() const override;
    bool FinalEdicion() override;
    void stepBy(int nPasos) override;

public slots:
    void onEditingFinished() override;
    void clear() override;
    bool getRegister(VRegister *pRegister);
    bool setRegister(VRegister *pRegister);
    // Limits the search to the records that the list contains now. Needs a view that can show them.
    void setRegisterList(VCKorlanRegisterListObjectForScript *pVRL);
    bool hasRegisterList() const { return m_bListaFija; }
    void cancelRegisterList();

protected:
    VCClientFicha const *GetFichaBuscada() const override { return m_pFicha.get(); }
    void Elige(VCClientFicha &elegida) override;
    VCMapObjeto const *CalculaIndice() override;
    VCDato CalculaEnSubindexador(VCFormula const &formula) const override;
    bool LlenaVistaDatos(VCTabladir &candidatas) const override;
    void keyPressEvent(QKeyEvent *pEvento) override;

private:
    enum EModo { eIgual, eSiguiente, eAnterior, eDesde, eHasta };

    void InitObjeto(VCMapObjeto const *pObjeto, VCMainSucursalRun *pSucursal);
    void UpdateControl();
    void AvisaCambio();
    bool BuscaTecleado(VCClientFicha &ficha, EModo eModo);
    bool BuscaLee(VCClientFicha &ficha, EModo eModo);
    unsigned int BuscaEnLista(VCDato clave, EModo eModo, unsigned int nDesde) const;
    bool EsLoTecleado(VCClientFicha &ficha);

    std::unique_ptr<VCClientFicha> m_pFicha;
    int m_nCampo = -1;                                    // the field that is shown and searched
    QPointer<VCProcesador> m_pProcesador;                 // at most one of this and the next is set
    QPointer<VCClientFicha> m_pFichaEditada;
};
