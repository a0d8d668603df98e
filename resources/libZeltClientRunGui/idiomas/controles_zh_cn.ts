<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VCPVControl</name>
    <message>
        <source>Aquí no se ofrece &quot;%1&quot;</source>
        <translation>此处不提供“%1”</translation>
    </message>
    <message>
        <source>La transacción %1 ha sido deshecha</source>
        <translation>事务 %1 已被撤销</translation>
    </message>
</context>
<context>
    <name>VCProcesadorClient</name>
    <message>
        <source>Este programa no ofrece objetos del tipo &quot;%1&quot;: %2</source>
        <translation>本程序不提供“%1”类型的对象：%2</translation>
    </message>
    <message>
        <source>%1 sólo puede ejecutarse en primer plano</source>
        <translation>%1 只能在前台运行</translation>
    </message>
</context>
<context>
    <name>VCMainSucursalRunApp</name>
    <message>
        <source>Cargando proyectos de aplicación</source>
        <translation>正在加载应用项目</translation>
    </message>
</context>
<context>
    <name>VCMainSucursalRunData</name>
    <message>
        <source>Cargando proyectos de datos</source>
        <translation>正在加载数据项目</translation>
    </message>
</context>
</TS>
