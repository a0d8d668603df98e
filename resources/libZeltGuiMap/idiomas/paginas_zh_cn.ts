<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>Login2</name>
    <message>
        <source>No hay definido un usuario</source>
        <translation>未定义用户</translation>
    </message>
    <message>
        <source>%1.
Revisa la configuración de %2
%3</source>
        <translation>%1。
请检查 %2 的配置
%3</translation>
    </message>
    <message>
        <source>Conexiones</source>
        <translation>连接</translation>
    </message>
    <message>
        <source>No hay conexiones</source>
        <translation>没有连接</translation>
    </message>
    <message>
        <source>Haz tab sobre el botón + de la barra superior</source>
        <translation>点按顶部栏上的 + 按钮</translation>
    </message>
    <message>
        <source>Conectando...</source>
        <translation>正在连接...</translation>
    </message>
    <message>
        <source>Nueva conexión</source>
        <translation>新建连接</translation>
    </message>
    <message>
        <source>Editar conexión</source>
        <translation>编辑连接</translation>
    </message>
    <message>
        <source>Atrás</source>
        <translation>返回</translation>
    </message>
    <message>
        <source>Borrar</source>
        <translation>删除</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>名称</translation>
    </message>
    <message>
        <source>Servidor</source>
        <translation>服务器</translation>
    </message>
    <message>
        <source>Usuario</source>
        <translation>用户</translation>
    </message>
    <message>
        <source>Contraseña</source>
        <translation>密码</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>保存</translation>
    </message>
</context>
<context>
    <name>Instances2</name>
    <message>
        <source>Selecciona la aplicación...</source>
        <translation>选择应用...</translation>
    </message>
    <message>
        <source>Salir</source>
        <translation>退出</translation>
    </message>
</context>
</TS>
