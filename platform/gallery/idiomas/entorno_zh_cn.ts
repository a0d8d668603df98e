<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>Galeria</name>
    <message>
        <source>Órdenes</source>
        <translation>订单</translation>
    </message>
    <message>
        <source>Usuario/contraseña incorrectos</source>
        <translation>用户名或密码错误</translation>
    </message>
    <message>
        <source>Entorno</source>
        <translation>外壳</translation>
    </message>
</context>
</TS>
