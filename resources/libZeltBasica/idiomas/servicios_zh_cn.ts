<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>QObject</name>
    <message>
        <source>Quorn</source>
        <translation>Quorn</translation>
    </message>
    <message>
        <source>Drafton</source>
        <translation>Drafton</translation>
    </message>
    <message>
        <source>Coursel</source>
        <translation>Coursel</translation>
    </message>
    <message>
        <source>Disco</source>
        <translation>磁盘</translation>
    </message>
    <message>
        <source>El enganche tiene tareas en curso</source>
        <translation>会话有正在执行的任务</translation>
    </message>
</context>
<context>
    <name>VCDllRun</name>
    <message>
        <source>No se ha podido cargar la librería
Nombre: %1
ID: %2</source>
        <translation>无法加载库
名称：%1
ID：%2</translation>
    </message>
</context>
<context>
    <name>VCGestorTcpServer</name>
    <message>
        <source>Protocolo %1: puerto %2 fuera de rango</source>
        <translation>协议 %1：端口 %2 超出范围</translation>
    </message>
    <message>
        <source>Protocolo %1: puerto %2 ya ocupado</source>
        <translation>协议 %1：端口 %2 已被占用</translation>
    </message>
    <message>
        <source>No se puede arrancar el servidor %1: %2</source>
        <translation>无法启动服务器 %1：%2</translation>
    </message>
</context>
<context>
    <name>VCMessageBox</name>
    <message>
        <source> ( Tiempo restante: %1 ) </source>
        <translation> （剩余时间：%1）</translation>
    </message>
</context>
<context>
    <name>VCSitio</name>
    <message>
        <source>Compartida</source>
        <translation>共享</translation>
    </message>
    <message>
        <source>Importada</source>
        <translation>已导入</translation>
    </message>
    <message>
        <source>%1 en %2</source>
        <translation>%1 位于 %2</translation>
    </message>
</context>
</TS>
