#pragma once
#include "forms/vcpvcontrolficha.h"

class VCPaginaQML;
class VQmlListModel;
class VRegister;

// A form whose face is a QML page. The page saves the record itself, as a script does: through theRegisterIn, in the
// transaction of the lock or in one that it begins.
class VCPVControlFormularioQML : public VCPVControlFicha
{
    Q_OBJECT
public:
    explicit VCPVControlFormularioQML(QWidget *pParent = nullptr);
    ~VCPVControlFormularioQML() override;

    QWidget *GetWidgetMain() override;
    QSize sizeHint() const override;
    bool SetDir(unsigned int nDir) override;              // a record that the form around it lends moves with that one
    void ResetModel() override;                           // empties the auxiliary models; those that load at the start do so again
    void Refrescar() override;
    ETrasFin TerminaEdicion(EFin eFin) override;          // the page alone can save: what it hasn't may only be dropped
    void RefrescarVariableGlobal(VCIdentificadorPrimario const &) override {}

    void CargarAuxModel(QString const &szNameModel) { CargarAuxModel(m_modelos.value(szNameModel)); }
    void CargarAuxModel(VQmlListModel *pModelo);

public slots:
    void LoadAuxModel(QString const &szNameModel) override { CargarAuxModel(szNameModel); }
    bool beginTrans(QString szTitulo);
    bool existTrans();
    bool commitTrans();                                   // these two also end the lock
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

    std::unique_ptr<VRegister> m_pRegister;               // null without a record; outlives the page
    std::unique_ptr<VCPaginaQML> m_pPagina;
    QByteArray m_bufferAlTeclear;                         // the stored record, as it was when the user last changed the page
    QMap<QString, VQmlListModel *> m_modelos;             // by their name in the page, whose children they are
};
