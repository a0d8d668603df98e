#pragma once
#include "script/vckorlanapplicationobjectforscript.h"
#include <QPointer>

class VCMapCaja;

// The object theApp of scripts in the development environment. No application runs there, so functions that need a
// server return fixed values and change nothing.
class VCKorlanAppEditObjectForScript : public VCKorlanApplicationObjectForScript
{
    Q_OBJECT
public:
    VCKorlanAppEditObjectForScript(VCMapCaja *pCaja, QObject *pParent);
    ~VCKorlanAppEditObjectForScript() override;
    void SetCaja(VCMapCaja *pCaja);                       // the main project; null if none is open

    VCProcesador *CrearProcesadorSinOrigen() override { return nullptr; }
    VCProcesador *EjecutarObjeto(VCMapObjeto const *, VCProcesador *, bool &) override { return nullptr; }
    QObject *mainProjectInfo() override;

    bool globalVarToBool(QString const &) override { return true; }
    void setGlobalVar(QString const &, QVariant const &) override {}
    int globalVarArraySize(QString const &) override { return 0; }
    bool globalVarArrayToBool(QString const &, int) override { return true; }
    void setGlobalVarArray(QString const &, int, QVariant const &) override {}

    QString userName() const override { return QStringLiteral("username"); }
    bool isAdministrator() const override { return false; }
    QString clientCachePath() const override { return QStringLiteral("path"); }
    bool regenIndexes(QString const &, bool) override { return true; }
    bool regenDataArea(QString const &, bool) override { return true; }
    bool regenComplexIndex(QString const &, bool) override { return true; }

    bool getBasket(QString const &, VCKorlanRegisterListObjectForScript *) override { return true; }
    bool setBasket(QString const &, VCKorlanRegisterListObjectForScript *) override { return true; }
    void appendToBasket(QString const &, VRegister *) override {}
    void appendToBasket(QString const &, VCKorlanRegisterListObjectForScript *) override {}
    void removeFromBasket(QString const &, VRegister *) override {}
    void removeFromBasket(QString const &, VCKorlanRegisterListObjectForScript *) override {}

    void sendUserMessage(QString const &, QString const &, QString const &) override {}
    void sendUserWarning(QString const &, QString const &, QString const &) override {}
    void sendUserAlert(QString const &, QString const &, QString const &) override {}
    QString getUserMessages() override { return QString(); }

protected:
    std::optional<VCDato> GetGlobal(QString const &, std::optional<int>) override { return std::nullopt; }

private:
    QPointer<VCMapCaja> m_pCaja;
};
