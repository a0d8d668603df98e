// A script of the client against a server: what it writes is there for others.
#include "boxes/files/vcbankdir.h"
#include "boxes/files/vcbankfile.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/genericos.h"
#include "libZeltClientRunGui/forms/tallerformularios.h"
#include "model/vcmapobjdetabla.h"

class tst_ScriptsClient : public QObject
{
    Q_OBJECT
private slots:
    void modificaYAgrega();
};

void tst_ScriptsClient::modificaYAgrega()
{
    TallerFormularios taller;
    QVERIFY(taller.Abre());
    VCMapCaja *pCaja = taller.Objeto(EMITipoMapObjeto::Formulario, "F_CLIENTE")->GetCaja();
    pCaja->m_bBloqueada = true;                           // the process is added to it
    const VCIdentificadorRef idTabla = TallerFormularios::IdTabla("CLIENTES");
    VCMapObjeto const *pTabla = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, idTabla);
    VCBankFile *pFichero = pCaja->m_bankDir.NewItemFile(QStringLiteral("prueba.js"));
    pFichero->m_baContenido = "var r = new VRegister(theRoot); r.setTable('TABLA');\n"
                              "theRoot.beginTrans('Script');\n"
                              "var s = '' + r.readRegister('INDICE', [20], VRegister.SearchThis);\n"
                              "r.setField('TELEFONO', '611'); s += r.modifyRegister();\n"
                              "theRegisterIn.setField('TELEFONO', '622'); s += theRegisterIn.modifyRegister();\n"
                              "s + theRoot.commitTrans() + r.errorMessage()";
    pFichero->m_baContenido.replace("TABLA", idTabla.GetTexto().replace('@', '/').toUtf8())
        .replace("INDICE", pTabla->GetSublista(EMITipoMapObjeto::Indice)->first()->GetIdentificador().GetTexto().toUtf8());
    VCMapObjeto *pProceso = pCaja->NewObjeto(EMITipoMapObjeto::Proceso);
    static_cast<VCMapObjDeTabla *>(pProceso)->SetTablaAsociada(idTabla);
    pProceso->SetDataPropiedad(0, static_cast<signed char>(EMIOrigenDeDatos::Ficha));
    pProceso->SetDataPropiedad(3, static_cast<signed char>(1));
    pProceso->SetDataPropiedad(4, pFichero->GetFullPath());

    const std::unique_ptr<VCProcesadorFichaClient> pFicha(taller.Procesador("CLIENTES", pProceso, "21"));
    QVERIFY(pFicha->EjecutarProceso(pProceso, nullptr, nullptr));
    QCOMPARE(pFicha->m_datoRetorno.GetTexto(), QString("truetruetruetrueOK"));
    QVERIFY2(taller.m_mensajes.isEmpty(), qPrintable(taller.m_mensajes.join('|')));
    QCOMPARE(taller.Guardado("CLIENTES", "20", "TELEFONO"), QString("611"));
    QCOMPARE(taller.Guardado("CLIENTES", "21", "TELEFONO"), QString("622"));
}

QTEST_MAIN(tst_ScriptsClient)
#include "tst_scriptsclient.moc"
