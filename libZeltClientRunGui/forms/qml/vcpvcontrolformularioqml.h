#pragma once
#include "forms/vcpvcontrolficha.h"

class VCPaginaQML;
class VQmlListModel;
class VRegister;

// A form that consists of a QML page. The page itself saves the record, like a script: with theRegisterIn, in the
// transaction of the lock or in one that the page opens.
class VCPVControlFormularioQML : public VCPVControlFicha
{
    Q_OBJECT
public:
    explicit VCPVControlFormularioQML(QWidget *pParent = nullptr);
    ~VCPVControlFormularioQML() override;

    QWidget *GetWidgetMain() override;
    QSize sizeHint() const override;
    bool SetDir(unsigned int nDir) override;              // doesn't read a record that belongs to the parent form
    void ResetModel() override;                           // empties the auxiliary models; reloads those that load at the start
    void Refrescar() override;
    ETrasFin TerminaEdicion(EFin eFin) override;          // asks only whether to discard changes: the page itself saves them
    void RefrescarVariableGlobal(VCIdentificadorPrimario const &) override {}

    void CargarAuxModel(QString const &szNameModel) { CargarAuxModel(m_modelos.value(szNameModel)); }
    void CargarAuxModel(VQmlListModel *pModelo);

public slots:
    void LoadAuxModel(QString const &szNameModel) override { CargarAuxModel(szNameModel); }
    bool beginTrans(QString szTitulo);
    bool existTrans();
    bool commitTrans();                                   // this and the next also unlock the record
    bool rollbackTrans();
    void closeForm() { AvisaAceptado(); }

protected:
    bool InitBasico() override;
    bool DebeBloquear() const override;
    void ContenidoCambiado() override;

private:
    void InitAuxModels();
    void PublicaFicha();
    bool PuedeGuardar();
    bool HayCambiosSinGuardar() const;

    std::unique_ptr<VRegister> m_pRegister;               // null if the form has no record; outlives the page
    std::unique_ptr<VCPaginaQML> m_pPagina;
    QByteArray m_bufferAlTeclear;                         // the stored record when the user last edited the page
    QMap<QString, VQmlListModel *> m_modelos;             // by their name in the page; children of m_pPagina
};
