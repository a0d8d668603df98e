<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>Pellow</name>
    <message>
        <source>Elija la aplicación</source>
        <translation>选择应用</translation>
    </message>
    <message>
        <source>El usuario %1 no tiene ninguna aplicación en %2</source>
        <translation>用户 %1 在 %2 上没有应用</translation>
    </message>
    <message>
        <source>Abriendo %1</source>
        <translation>正在打开 %1</translation>
    </message>
    <message>
        <source>No se ha podido abrir %1</source>
        <translation>无法打开 %1</translation>
    </message>
</context>
<context>
    <name>VCVentanaCliente</name>
    <message>
        <source>El servidor %1 no responde</source>
        <translation>服务器 %1 无响应</translation>
    </message>
    <message>
        <source>Servidor: &lt;b&gt;%1&lt;/b&gt;</source>
        <translation>服务器：&lt;b&gt;%1&lt;/b&gt;</translation>
    </message>
    <message>
        <source>Calculadora</source>
        <translation>计算器</translation>
    </message>
    <message>
        <source>&amp;Calculadora</source>
        <translation>计算器(&amp;C)</translation>
    </message>
    <message>
        <source>&amp;Acerca de...</source>
        <translation>关于(&amp;A)...</translation>
    </message>
    <message>
        <source>&amp;Herramientas</source>
        <translation>工具(&amp;O)</translation>
    </message>
    <message>
        <source>&amp;Impresoras lógicas...</source>
        <translation>逻辑打印机(&amp;L)...</translation>
    </message>
    <message>
        <source>Cambiar la c&amp;ontraseña...</source>
        <translation>修改密码(&amp;O)...</translation>
    </message>
    <message>
        <source>Este programa no ofrece &quot;%1&quot;</source>
        <translation>本程序不提供“%1”</translation>
    </message>
</context>
</TS>
