#pragma once
#include "vcedicionbuscadora.h"
#include <memory>

class VCKorlanRegisterListObjectForScript;
class VCMainSucursalRun;
class VCProcesador;
class VRegister;

// Catches a record of a table by one of its fields. It is bound to no field: whoever hears valueChanged() takes what he wants
// from the record. A text that names none leaves it empty.
class VDataCatcherEdit : public VCEdicionBuscadora
{
    Q_OBJECT
public:
    explicit VDataCatcherEdit(QWidget *pParent = nullptr);
    ~VDataCatcherEdit() override;

    void Init(VCMainSucursalRun *pSucursal, VCIdentificadorRef const &tabla, VCIdentificadorPrimario const &idCampo);
    // As a control or a column has it. Its subindexers are computed on the processor, or on the record, which stay their owner's.
    void Init(VCMapObjeto const *pObjeto, VCProcesador *pProcesador);
    void Init(VCMapObjeto const *pObjeto, VCClientFicha *pFicha);
    void SetFicha(VCClientFicha *pFicha);                 // catches a copy; null: none
    void SetFichaInicial(VCFormula const &puntero, VCClientFicha *pFicha);       // the master of that record, when it names a field
    VCClientFicha *GetFicha() const { return m_pFicha.get(); }           // null until Init, and when its table can't be reached
    VCMapObjeto const *GetMOCampo() const;

    unsigned int GetDirElegido() const override;
    bool FinalEdicion() override;
    void stepBy(int nPasos) override;

public slots:
    void onEditingFinished() override;
    void clear() override;
    bool getRegister(VRegister *pRegister);
    bool setRegister(VRegister *pRegister);
    // Only those records may be caught, as the list is now. It needs a view to show them in.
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
    int m_nCampo = -1;                                    // the one that is shown and typed
    QPointer<VCProcesador> m_pProcesador;                 // at most one of these two
    QPointer<VCClientFicha> m_pFichaEditada;
};
